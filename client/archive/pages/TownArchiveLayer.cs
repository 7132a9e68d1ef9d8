/*
 * Shows the list of performers with totals for people met and plates owned. InitializeOnce
 * connects the grid and buttons a single time, while Refresh reloads the models and counts at each
 * appearance and whenever ShowBadgeForArchive arrives. The cells read Models by index, so that
 * array and the grid's length are always set together.
 */
namespace Korvane.Town.Archive;

/// <summary>The Scrapbook's index: every performer, and the ways to the special plates and to what Friendship gives.</summary>
public sealed class TownArchiveLayer : ViewLayer
{
    public InfiniteGridScroll characterScroll = null!;
    public Text metText = null!;
    public Text stillText = null!;
    public CommonPushButton eventButton = null!;
    public CommonBadge eventBadge = null!;
    public CommonPushButton characterRankBonusButton = null!;
    public CommonPushButton closeButton = null!;

    public ArchiveCharacterModel[] Models { get; private set; } = [];

    protected override void InitializeOnce()
    {
        characterScroll.Fill<ArchiveCharacterCell>(cell => cell.Setup(Models[cell.Index]));
        closeButton.OnClickUp.AddListener(() => CloseView());
        characterRankBonusButton.OnClickUp.AddListener(() => ViewDirector.Push("TownArchiveCharacterRankBonusDialog"));
        eventButton.OnClickUp.AddListener(() =>
        {
            // Brings the record behind the special badge up to date before the dialog opens.
            ArchiveBadgeManager.UpdateSpecialBadge();
            ViewDirector.Push("TownArchiveSpecialStillDialog");
        });

        // The badge of the door is worked out anew after everything that could change this list.
        this.WhileShown<ShowBadgeForArchive>(Broker.Default, _ => Refresh());
    }

    protected override void OnLayerAppear() => Refresh();

    void Refresh()
    {
        // Only valid photos count, both in the total and among those owned.
        var stills = Array.FindAll(MasterDataManager.Current.Photo, photo => photo.IsValid);
        // Has to come before the grid's Setup, which makes cells read from Models.
        Models = ArchiveCharacterModel.All();
        characterScroll.Setup(Models.Length);
        metText.Format(Models.Count(model => model.IsPossession), Models.Length);
        stillText.Format(stills.Count(photo => EntityRepository.Get<ArchiveEntity>().IsPossessionStill(photo.Id)), stills.Length);
        eventBadge.SetActive(ArchiveBadgeManager.IsSpecialBadge());
    }
}
