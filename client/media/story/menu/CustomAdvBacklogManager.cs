namespace Pellox.Scenario;

/// <summary>All that has been said so far, the latest at the bottom. A voiced line can be heard again.</summary>
public sealed class CustomAdvBacklogManager : Component
{
    public StoryEngine engine = null!;
    public CommonPushButton button = null!;
    public InfiniteGridScroll infiniteGridScroll = null!;

    /// <summary>A hidden text as wide as those of the cells, to measure entries with.</summary>
    public Text prototypeText = null!;

    /// <summary>What a cell needs around its text, and for a name above it.</summary>
    public float cellPadding = 28;
    public float nameHeight = 28;

    public float leastHeightWithIcon = 88;

    protected override void OnCreated()
    {
        button.OnClickUp.AddListener(() => engine.Status = StoryStatus.Default);
        infiniteGridScroll.Fill<AdvBacklogCell>(cell => cell.Set(engine.Backlog[cell.Index], engine.Sound));
    }

    protected override void OnUpdate()
    {
        if (infiniteGridScroll.ViewCount == engine.Backlog.Count)
            return;
        infiniteGridScroll.Settings.AsVariableScrollSize()!.Setup(engine.Backlog.Select(entry => new Vector2(0, HeightOf(entry))));
        infiniteGridScroll.ScrollToBottom();
    }

    protected override void OnEnabled()
    {
        if (infiniteGridScroll.ViewCount > 0)
            infiniteGridScroll.ScrollToBottom();
    }

    float HeightOf(BacklogEntry entry) => Math.Max(
        entry.Icon == "" ? 0 : leastHeightWithIcon,
        cellPadding + (entry.Name == "" ? 0 : nameHeight) + prototypeText.Measure(entry.Text, prototypeText.Rect.Width ?? 0).Size.Y);
}
