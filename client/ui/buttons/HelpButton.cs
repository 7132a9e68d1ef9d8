namespace Pellox.Common;

/// <summary>Opens the help, on the topics of the view that is on top or of another.</summary>
public sealed class HelpButton : Component
{
    public CommonPushButton button = null!;
    public string topViewName = "";
    public HelpFocusType focusType;

    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
    {
        var director = ViewDirector.Current;
        director.Push("CommonHelpDialog", new CommonHelpDialogProperties
        {
            TopViewName = topViewName is "" ? director.TopView?.Name : topViewName, FocusType = focusType,
        });
    });
}
