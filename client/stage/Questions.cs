namespace Korvane.Town.Produce;

/// <summary>The plain questions of the stage. Their answers come back to the screen below, under the tag they were asked with.</summary>
static class Questions
{
    /// <summary>Just Checking, with Cancel and OK.</summary>
    public static CommonDialogProperties Confirm(string tag, string message) => new()
    {
        ViewName = tag,
        Title = LocalizationText.Get("dialog_title_confirm"),
        Message = message,
        BackButton = LocalizationText.Get("dialog_button_cancel"),
        PrimaryButton = LocalizationText.Get("dialog_button_ok"),
    };

    public static CommonDialogProperties Notice(string titleKey, string message, string icon) => new()
    {
        Title = LocalizationText.Get(titleKey),
        Message = message,
        Icon = icon,
        BackButton = LocalizationText.Get("dialog_button_close"),
    };

    public static void Push(this CommonDialogProperties question) => ComponentLocator.Get<ViewDirector>().Push("CommonDialog", question);

    public static bool IsYesTo(this Properties? answer, string tag) =>
        answer is PopCommonDialogProperties { ClickButtonType: ViewButtonType.Primary } dialog && dialog.ViewName == tag;
}
