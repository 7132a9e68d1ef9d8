/*
 * Execute is the way in: a routine that builds the dialog, adds a copy of a prototype for each
 * item that NoticeAnalysis finds, and waits for linkJump. The close button and the links set that
 * field, and the back key clicks the close button through an overlay that is registered while the
 * dialog lives. Then the dialog is destroyed and the caller's callback gets the target.
 */
namespace Pellox.Utility.Notice;

/// <summary>Shows a notice over everything, without being a view, until it is closed or one of its links is clicked.</summary>
public sealed class NoticeDialog : Component
{
    public Node container = null!;
    public CommonPushButton closeButton = null!;
    [Prototype] public Node itemText = null!;
    [Prototype] public Node itemImage = null!;
    [Prototype] public Node itemLink = null!;
    [Prototype] public Node headlineItem = null!;
    [Prototype] public Node tableBaseItem = null!;
    [Prototype] public Node tableItem = null!;
    [Prototype] public Node containerItem = null!;
    [Prototype] public Node itemTag = null!;
    [Prototype] public Node itemLine = null!;

    /// <summary>
    /// Null while the dialog waits; any other value, the empty one too, ends the wait.
    /// </summary>
    string? linkJump;

    /// <param name="linkJump">Hears the target of the link that was clicked; empty if the notice was only closed.</param>
    public static IEnumerator Execute(string s, Action<string>? linkJump = null)
    {
        var dialog = BuiltIn.Load<Template>("CommonNoticeDialog")!.Instantiate<NoticeDialog>();
        foreach (var item in new NoticeAnalysis(s).Items)
            dialog.Create(item);
        // A dialog destroyed from elsewhere also ends the wait, and then counts as closed.
        yield return Wait.Until(() => dialog.linkJump is not null || dialog.IsDestroyed);
        dialog.Node.Destroy();
        linkJump?.Invoke(dialog.linkJump ?? "");
    }

    protected override void OnCreated()
    {
        closeButton.OnClickUp.AddListener(() => linkJump = "");
        Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, IsAdd: true, Node.Get<Canvas>(), closeButton.Click));
    }

    protected override void OnDestroyed() => Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, IsAdd: false));

    void Create(NoticeItem item)
    {
        var prototype = item.Type switch
        {
            NoticeType.Image => itemImage,
            NoticeType.Link => itemLink,
            NoticeType.HeadlineItem => headlineItem,
            NoticeType.Table => tableBaseItem,
            NoticeType.Container => containerItem,
            NoticeType.Tag => itemTag,
            NoticeType.Line => itemLine,
            _ => itemText,
        };
        var node = prototype.Copy(container);
        if (item.Text is not "")
            node.GetBelow<Text>()!.Value = item.Text;
        // Index counts from 0 and the states from 1, so a second-level headline gets style2.
        node.SetState($"style{item.Index + 1}", true);
        node.GetBelow<InstantUrlImageLoader>()?.Get(item.Url);
        node.GetBelow<CommonPushButton>()?.OnClickUp.AddListener(() => linkJump = item.Url);
        // Only a table with at least one row goes on, since Max would throw on an empty list.
        if (item.Rows is [_, ..] rows)
            FillTable(node, rows);
    }

    void FillTable(Node table, NoticeCell[][] rows)
    {
        var columns = Math.Max(1, rows.Max(row => row.Length));
        table.Get<Grid>()!.ColumnCount = columns;
        // Short rows are filled up with empty cells, so that the next row starts in the first
        // column: rows of 2 and 3 cells make 6 copies. Such a default cell has a null Text.
        foreach (var cell in rows.SelectMany(row => Enumerable.Range(0, columns).Select(row.ElementAtOrDefault)))
        {
            var copy = tableItem.Copy(table);
            var text = copy.GetBelow<Text>()!;
            text.Value = cell.Text ?? "";
            text.Align = ((int)cell.Anchor % 3) switch { 0 => Align.Left, 1 => Align.Center, _ => Align.Right };
            copy.SetState("middle", cell.Anchor is >= TextAnchor.MiddleLeft and <= TextAnchor.MiddleRight);
            copy.SetState("bottom", cell.Anchor >= TextAnchor.LowerLeft);
        }
    }
}
