namespace Pellox.Scenario;

/// <summary>Offers the choices of a scene: a few in one column, more in two, with the odd one in the middle below.</summary>
public sealed class CustomAdvSelectionManager : Component
{
    public StoryEngine engine = null!;
    public Grid gridChildTop = null!;
    public Node gridChildBottom = null!;
    [Below, Prototype] public AdvSelectionButton itemTemplate = null!;
    public int mostInOneColumn = 3;

    readonly List<AdvSelectionButton> items = [];

    protected override void OnCreated() => engine.Choices.Changed += CreateItems;

    void CreateItems()
    {
        items.ForEach(item => item.Node.Destroy());
        items.Clear();
        var choices = engine.Choices.Open;
        var columns = choices.Count > mostInOneColumn ? 2 : 1;
        var inFullRows = choices.Count - choices.Count % columns;
        gridChildTop.Columns = [.. Enumerable.Repeat(itemTemplate.Node.Rect.Width ?? 0, columns)];
        gridChildBottom.SetActive(inFullRows < choices.Count);
        foreach (var choice in choices)
        {
            var item = itemTemplate.Copy(items.Count < inFullRows ? gridChildTop.Node : gridChildBottom);
            item.button.LabelText = engine.Fill(choice.Row.Text);
            item.chosenMark.SetActive(engine.Choices.WasChosenBefore(choice));
            item.button.OnClickUp.AddListener(() => engine.Choices.Select(choice));
            items.Add(item);
        }
    }
}

public sealed class AdvSelectionButton : Component
{
    public CommonPushButton button = null!;

    /// <summary>Shown on what the player has answered another time.</summary>
    public Node chosenMark = null!;
}
