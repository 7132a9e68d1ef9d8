using Pellox.Common.Chat;

namespace Pellox.Town.Live.Gvg;

/// <summary>A line as it is shown. What players wrote cannot bring markup into it.</summary>
public sealed class ChatCellModel(GvgChatMessage line)
{
    public ulong SerialNumber => line.SerialNumber;
    public ChatStampData? Stamp { get; } =
        line.IsStamp ? MasterDataManager.Current.ChatStamp.FirstOrDefaultWithErrorLog(line.StampId) : null;

    public string Message { get; } = LocalizationText.Format(
        line.IsSystemMessage ? "TownGvgChatSystemMessage" : "TownGvgChatMessage",
        RichText.Escape(line.PlayerName), RichText.Escape(line.Message));

    public Vector2 CellSize { get; set; }
}

public sealed class GvgChatListCell : VariableScrollSizeCell
{
    public Text messageText = null!;
    public ChatStamp stamp = null!;

    public void Setup(ChatCellModel model)
    {
        messageText.Value = model.Message;
        stamp.Node.SetActive(model.Stamp is not null);
        if (model.Stamp is { } row)
            stamp.Setup(row.ResourceId, row.Name);
    }
}

/// <summary>The guild's talk. It follows new lines while the reader is at the end.</summary>
public sealed class GvgChatList : Component
{
    const float NearTheEnd = 8;

    public InfiniteGridScroll gridScroll = null!;
    public Node goEmptyMessage = null!;
    public Text targetPrototypeText = null!;

    /// <summary>The width of a row, and the height that it has besides its text.</summary>
    public Vector2 baseCellSize = new(640, 20);

    /// <summary>By how much the text is narrower than its row.</summary>
    public float textInset = 34;

    public float stampCellHeight = 118;

    ChatCellModel[] models = [];

    public void Refresh(bool toBottom = false)
    {
        var lines = GvgUtility.War.ChatMessageList;
        var follows = toBottom || gridScroll.EndDistance <= NearTheEnd;
        var known = models.ToDictionary(model => model.SerialNumber);
        models = [.. lines.OrderBy(line => line.SerialNumber).Select(line =>
            known.GetValueOrDefault(line.SerialNumber) ?? Measure(new(line)))];
        goEmptyMessage.SetActive(models is []);
        gridScroll.Settings.AsVariableScrollSize()!.Setup(models.Select(model => model.CellSize));
        gridScroll.Refresh();
        if (follows)
            gridScroll.ScrollToBottom();
    }

    protected override void OnCreated() => gridScroll.Fill<GvgChatListCell>(cell => cell.Setup(models[cell.Index]));

    ChatCellModel Measure(ChatCellModel model)
    {
        var textWidth = baseCellSize.X - textInset;
        var height = model.Stamp is null ? targetPrototypeText.Measure(model.Message, textWidth).Size.Y : stampCellHeight;
        model.CellSize = baseCellSize + new Vector2(0, MathF.Ceiling(height));
        return model;
    }
}
