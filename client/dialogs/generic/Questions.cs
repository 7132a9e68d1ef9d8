namespace Pellox.Common;

/// <summary>The usual forms of the generic dialog. Its answer comes back to the screen below, under the tag it was asked with.</summary>
public static class Questions
{
    /// <summary>With Cancel, and a yes in words of its own.</summary>
    public static CommonDialogProperties Of(string tag, string titleKey, string messageKey, string yesKey, string icon) => new()
    {
        ViewName = tag,
        Title = LocalizationText.Get(titleKey),
        Message = LocalizationText.Get(messageKey),
        BackButton = LocalizationText.Get("dialog_button_cancel"),
        PrimaryButton = LocalizationText.Get(yesKey),
        Icon = icon,
    };

    /// <summary>A Quick Word, with Cancel and OK.</summary>
    public static CommonDialogProperties Confirm(string tag, string message) => new()
    {
        ViewName = tag,
        Title = LocalizationText.Get("dialog_title_confirm"),
        Message = message,
        BackButton = LocalizationText.Get("dialog_button_cancel"),
        PrimaryButton = LocalizationText.Get("dialog_button_ok"),
    };

    /// <summary>With nothing to answer but Close.</summary>
    public static CommonDialogProperties Notice(string titleKey, string? message, string icon) => new()
    {
        Title = LocalizationText.Get(titleKey),
        Message = message,
        Icon = icon,
        BackButton = LocalizationText.Get("dialog_button_close"),
    };

    /// <summary>An error in its own words.</summary>
    public static CommonDialogProperties Notice(ErrorData? error, string? icon = null, Action? onClosed = null) => new()
    {
        Title = error?.Title,
        Message = error?.Message,
        Icon = icon,
        BackButton = LocalizationText.Get("dialog_button_close"),
        OnClosed = onClosed,
    };

    /// <summary>A yes starts the game anew.</summary>
    public static CommonDialogProperties BackToTitle(string keyPrefix, string icon)
    {
        var question = Of("", $"{keyPrefix}-Title", $"{keyPrefix}-Message", "dialog_button_ok", icon);
        (question.IsLockOpened, question.PrimaryButtonAction) = (true, BootstrapDirector.ResetApplication);
        return question;
    }

    public static void Push(this CommonDialogProperties question) => ViewDirector.Current.Push("CommonDialog", question);

    /// <summary>Asks, and after a yes goes on once the asking screen is on top again.</summary>
    public static void Ask(this Component owner, CommonDialogProperties question, Action onYes)
    {
        Broker.Default.Receive<OnLayerResumeWithPropertiesMessage>()
            .Select(message => message.Properties as PopCommonDialogProperties)
            .Where(answer => answer is not null && answer.ViewName == question.ViewName)
            .Take(1)
            .Where(answer => answer!.ClickButtonType == ViewButtonType.Primary)
            .Subscribe(_ => onYes())
            .AddTo(owner);
        question.Push();
    }

    public static bool IsYesTo(this Properties? answer, string tag) =>
        answer is PopCommonDialogProperties { ClickButtonType: ViewButtonType.Primary } dialog && dialog.ViewName == tag;
}
