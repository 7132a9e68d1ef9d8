using Pellox.Scenario;

namespace Korvane.Tour;

public sealed partial class GameSession
{
    public StoryEngine Story => Layer<ScenarioLayer>().engine;

    /// <summary>Pushes a workbook by its name, and waits for no more than the view.</summary>
    public void OpenStory(string book, bool isTutorial = false) => Open("StoryScenePop", new ScenarioProperties
    {
        FileName = ResourcePaths.Format(PathType.AdventureScenario, book),
        IsTutorial = isTutorial,
    });

    /// <summary>Turns pages as a quick reader would, who takes the first of any choices, until the condition holds.</summary>
    public void ReadUntil(Func<bool> condition, string what = "a place in the story")
    {
        var story = Story;
        WaitFor(
            () =>
            {
                if (condition())
                    return true;
                if (story.Choices.Open is [var first, ..])
                    story.Choices.Select(first);
                story.Tap();
                return false;
            },
            what);
    }

    /// <summary>Reads on to the page with these words, in either language's column, and lets it be written.</summary>
    public void ReadTo(string english, string japanese)
    {
        var (story, words) = (Story, Language == "ja" ? japanese : english);
        ReadUntil(() => story.Backlog is [.., var page] && page.Text.Contains(words, StringComparison.Ordinal), words);
        WaitFor(() => !story.window.IsWriting, "the page to be written");
        Settle();
    }
}
