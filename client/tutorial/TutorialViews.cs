using Pellox.Scenario;

namespace Korvane.Tutorial;

/// <summary>The views by which the tutorial explains and tells. Each routine ends when its view has closed.</summary>
public static class TutorialViews
{
    public const string Story = "StoryScenePop";

    public static ScenarioProperties ToStory(this TutorialAdvType type) => new() { FileName = type.ResourcePath(), IsTutorial = true };

    public static IEnumerator Show(TutorialDialogType type) =>
        Show(TutorialTextDialogProperties.ViewName, new TutorialTextDialogProperties { DialogType = type });

    public static IEnumerator Show(TutorialTipsType type) =>
        Show(TipsPropertiesBase.ViewName, new TutorialTipsDialogProperties { TipsType = type });

    public static IEnumerator Show(TutorialAdvType type) => Show(Story, type.ToStory());

    public static IEnumerator Show(string viewName, Properties? properties = null) =>
        Visit(() => ViewDirector.Current.Push(viewName, properties));

    /// <summary>Waits until all that <paramref name="open"/> has put on the stack is gone again.</summary>
    public static IEnumerator Visit(Action open)
    {
        yield return Wait.Until(() => ViewDirector.Current.IsIdle);

        var depth = ViewDirector.Current.Views.Count;
        open();
        yield return Wait.Until(() => ViewDirector.Current.IsIdle && ViewDirector.Current.Views.Count <= depth);
    }
}
