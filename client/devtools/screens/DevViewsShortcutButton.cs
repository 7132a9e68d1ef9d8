/*
 * Labels a button with a view's name and, when it is clicked, has the DevViewsShortcutLayer above
 * it fetch the movie, if one is named, and then open the view.
 */
namespace Pellox.Development;

public sealed class DevViewsShortcutButton : Component
{
    public CommonPushButton button = null!;
    public string view = "";
    public string movie = "";

    protected override void OnCreated()
    {
        var menu = Node.GetAbove<DevViewsShortcutLayer>()!;
        button.LabelText = view;
        button.OnClickUp.AddListener(() => menu.ConfirmDownload(movie, path => menu.TransitionView(view, path)));
    }
}
