/*
 * Lays out the voice lines of several characters as rows of varying height. Setup cuts each
 * character's lines into rows, counts what is owned and gives the grid one size per row. The grid
 * then asks for rows by index, and each row hands its lines to its own voice cells.
 */
namespace Korvane.Town.Archive;

/// <param name="Title">Only a character's first row has one.</param>
public sealed record OgVoiceTabCellModel(string? Title, VoiceData[] Voices);

/// <summary>The lines of several characters, two to a row, each character's under their name.</summary>
public sealed class OgVoiceTab : Component
{
    const int ChunkSize = 2;

    public InfiniteGridScroll gridScroll = null!;
    public Node alertMessage = null!;
    public Text countText = null!;

    /// <summary>Of a row with a title.</summary>
    public Vector2 cellSize;

    /// <summary>Of the other rows.</summary>
    public float cellHeight;

    OgVoiceTabCellModel[] cellModels = [];

    public void Setup(IEnumerable<CharacterData> targets)
    {
        // Five lines make rows of 2, 2 and 1, with the name on the first. A character without
        // valid lines produces no row, and so no name.
        cellModels = [..
            from character in targets
            let lines = MasterDataManager.Current.Voice.Where(voice => voice.CharacterId == character.Id && voice.IsValid)
            from run in lines.Chunk(ChunkSize).Index()
            select new OgVoiceTabCellModel(run.Index == 0 ? character.Name : null, run.Item)];
        VoiceData[] voices = [.. cellModels.SelectMany(row => row.Voices)];
        countText.Format(voices.Count(voice => voice.IsPossession), voices.Length);
        alertMessage.SetActive(voices.Length == 0);
        // One size per row, in the order of cellModels: untitled rows keep the width and take the
        // smaller set height from cellHeight.
        gridScroll.Settings.AsVariableScrollSize()!.Setup(
            cellModels.Select(row => row.Title is null ? cellSize with { Y = cellHeight } : cellSize));
    }

    protected override void OnCreated() => gridScroll.Fill<OgVoiceTabCell>(cell => cell.UpdateCell(cellModels[cell.Index]));
}

public sealed class OgVoiceTabCell : InfiniteGridCell
{
    public Text title = null!;
    public List<ArchiveAlbumVoiceCell> voiceCells = [];

    public void UpdateCell(OgVoiceTabCellModel model)
    {
        title.SetOrHide(model.Title);
        // A row with one line hides its remaining cells, which are not updated.
        foreach (var (index, cell) in voiceCells.Index())
        {
            cell.Node.SetActive(index < model.Voices.Length);
            if (index < model.Voices.Length)
                cell.UpdateCell(model.Voices[index]);
        }
    }
}
