namespace Pellox.Scenario;

/// <summary>
/// Offers the choices of a scene above the heads: a few in one column, more in two or three, with what is left over in the middle below.
/// </summary>
public sealed class CustomAdvSelectionManager : Component
{
    public StoryEngine engine = null!;
    public Grid gridChildTop = null!;
    public Node gridChildBottom = null!;

    /// <summary>The first is the usual one; a choice asks for another by its name.</summary>
    [Prototype] public List<AdvSelectionButton> itemTemplates = [];

    public int mostInOneColumn = 3;
    public int mostInTwoColumns = 4;
    public float narrowWidth = 330;

    readonly List<AdvSelectionButton> items = [];

    protected override void OnCreated() => engine.Choices.Changed += CreateItems;

    void CreateItems()
    {
        items.ForEach(item => item.Node.Destroy());
        items.Clear();
        var choices = engine.Choices.Open;
        var inGrid = choices.Count(choice => choice.Position is null);
        var columns = inGrid > mostInTwoColumns ? 3 : inGrid > mostInOneColumn ? 2 : 1;
        var width = columns == 3 ? narrowWidth : itemTemplates[0].Node.Rect.Width ?? 0;
        var inFullRows = inGrid - inGrid % columns;
        gridChildTop.Columns = [.. Enumerable.Repeat(width, columns)];
        gridChildBottom.SetActive(inFullRows < inGrid);
        foreach (var choice in choices)
        {
            var parent = choice.Position is not null ? Node : inFullRows-- > 0 ? gridChildTop.Node : gridChildBottom;
            var item = GetTemplate(choice).Copy(parent);
            if (choice.Position is { } position)
                (item.Node.Rect.IgnoreLayout, item.Node.Rect.AnchoredPosition) = (true, position);
            else
                item.Node.Rect.Width = width;
            item.button.LabelText = engine.Fill(choice.Row.Text);
            item.chosenMark.SetActive(engine.Choices.WasChosenBefore(choice));
            item.button.OnClickUp.AddListener(() => engine.Choices.Select(choice));
            items.Add(item);
        }
    }

    AdvSelectionButton GetTemplate(SelectionCommand choice)
    {
        var named = itemTemplates.Find(template => template.Node.Name == choice.Look);
        if (named is null && choice.Look is not "")
            Log.Error($"{choice.Row.Place}: no choice looks \"{choice.Look}\".");
        return named ?? itemTemplates[0];
    }
}

public sealed class AdvSelectionButton : Component
{
    public CommonPushButton button = null!;

    /// <summary>Shown on what the player has answered another time.</summary>
    public Node chosenMark = null!;
}
