/*
 * Fills a grid with voice lines, each cell playing its own. Initialize supplies the array, and the
 * callback registered in OnCreated reads it by cell index.
 */
namespace Korvane.Town.Archive;

/// <summary>A grid of any lines, of which those that are owned can be heard.</summary>
public sealed class ArchiveAlbumVoiceTab : Component
{
    [Below] public InfiniteGridScroll gridScroll = null!;

    VoiceData[] models = [];

    public void Initialize(VoiceData[] voices)
    {
        // Stored before Setup, so that cells filled for the new count index the new array.
        models = voices;
        gridScroll.Setup(models.Length);
        gridScroll.ScrollToTop();
    }

    protected override void OnCreated() => gridScroll.Fill<ArchiveAlbumVoiceCell>(cell => cell.UpdateCell(models[cell.Index]));
}

public sealed class ArchiveAlbumVoiceCell : InfiniteGridCell
{
    public TextThumbnail textThumbnail = null!;

    VoiceData voice = null!;

    public void UpdateCell(VoiceData voice)
    {
        this.voice = voice;
        textThumbnail.PlayButton.IsInteractable = voice.IsPossession;
        textThumbnail.Badge.SetActive(voice.IsPossession);
        textThumbnail.TitleText.Value = voice.GetName();
    }

    /// <summary>
    /// Registered once; it reads the field at the click, so a cell given another line plays that
    /// one.
    /// </summary>
    protected override void OnCreated() => textThumbnail.PlayButton.OnClickUp.AddListener(() => voice.PlayAlone());
}
