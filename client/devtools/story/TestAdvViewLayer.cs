/*
 * Pairs the category buttons with the scenario categories, lists the catalogue's assets under the
 * chosen category and pushes the story scene for the chosen book. Selecting a button leads to
 * ShowCategory, which fills books and calls Choose; Choose keeps the chosen path, the text and the
 * play button in step and refreshes the marks.
 */
using Pellox.Scenario;

namespace Pellox.Development;

/// <summary>Lists the workbooks of the catalogue by category, and plays the chosen one.</summary>
public sealed class TestAdvViewLayer : ViewLayer
{
    public CommonPushButtonGroup categories = null!;
    public InfiniteGridScroll scroll = null!;
    public Text scenarioPathText = null!;
    public CommonPushButton playButton = null!;
    public CommonPushButton backButton = null!;

    string[] books = [];
    string? chosen;

    protected override void InitializeOnce()
    {
        // The label doubles as the category name: the listener below hands it to ShowCategory.
        foreach (var (tab, category) in categories.Buttons.Zip(ScenarioHelper.ScenarioCategoryTypes))
            tab.LabelText = category;
        scroll.Fill<ChoiceCell>(cell =>
            cell.Setup(Path.GetFileName(books[cell.Index]), books[cell.Index] == chosen, () => Choose(books[cell.Index])));
        categories.OnUpdateSelectButton.AddListener(tab => ShowCategory(tab.LabelText));
        // The properties are built at the click, so they take the book chosen by then. The first
        // category counts as the tutorial.
        playButton.OnClickUp.AddListener(() => ViewDirector.Push(
            "StoryScene", new ScenarioProperties { FileName = chosen, IsTutorial = categories.SelectButton!.Index == 0 }));
        backButton.OnClickUp.AddListener(() => CloseView());
    }

    protected override void OnLayerAppearOnce() => categories.SelectedIndex(0);

    void ShowCategory(string category)
    {
        var prefix = ResourcePaths.Format(PathType.AdvFile, category);
        books = [.. Indexer.GetAllAssetNames.Where(name => name.StartsWith(prefix, StringComparison.Ordinal))];
        scroll.Setup(books.Length);
        // Null for an empty category, which empties the path and disables the play button.
        Choose(books.FirstOrDefault());
    }

    void Choose(string? book)
    {
        (chosen, scenarioPathText.Value, playButton.IsInteractable) = (book, book ?? "", book is not null);
        scroll.Refresh();
    }
}
