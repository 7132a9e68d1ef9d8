/*
 * Shows which performers bring a bonus against the guest, the drop bonus, and banners that lead to
 * the auditions. Setup stores the guest in raidId and fills all of it; deck and unit messages then
 * call SetupBonus again, which works out the bonus units and the badge from the current deck. Once
 * just prizes are left, raidId is 0 and those messages change nothing. Cells read their rows by
 * index from arrays that are filled before the scroll or carousel is set up.
 */
using Korvane.Town.Gacha;

namespace Korvane.Town.Live.GameEvent;

/// <summary>What helps against a Deep-Sea Guest: whose Postcards count, what they add, and where to audition them.</summary>
public sealed class RaidBossBonusInformation : Component
{
    public InfiniteGridScroll bonusUnitScroll = null!;
    public Node noBonusUnits = null!;
    public GameEventDropBonusScroll dropBonusScroll = null!;
    public RaidBossGachaCarousel gachaCarousel = null!;
    public CommonBadge deckEditBadge = null!;

    AvatarThumbnailMiniModel[] bonusUnits = [];
    int raidId;

    /// <summary>The troupe has performers who would bring more than the cast does.</summary>
    public bool IsActiveDeckEditBadge { get; private set; }

    public void Setup(int raidBossId, bool isEndToRewardEndPeriod)
    {
        raidId = isEndToRewardEndPeriod ? 0 : raidBossId;
        Node.SetActive(!isEndToRewardEndPeriod);
        if (isEndToRewardEndPeriod)
        {
            // Both the property and the badge are cleared, or a value from an earlier Setup would
            // stay.
            deckEditBadge.SetActive(IsActiveDeckEditBadge = false);
            return;
        }
        gachaCarousel.Setup(raidBossId);
        SetupBonus();
    }

    protected override void OnCreated()
    {
        bonusUnitScroll.Fill<RaidBossBonusUnitCell>(cell => cell.Setup(bonusUnits[cell.Index]));
        Broker.Default.Subscribe<UpdatedDeckMessage>(_ => SetupBonus()).AddTo(this);
        Broker.Default.Subscribe<UnitOpenedMessage>(_ => SetupBonus()).AddTo(this);
        this.WhileShown<AvatarThumbnailMinimumClickMessage>(Broker.Default, message => OpenUnit(message.SubUnitId));
    }

    static void OpenUnit(int subUnitId)
    {
        // A sub-unit that is unknown or has no first avatar opens nothing; the unknown one is
        // logged.
        if (MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(subUnitId)?.FirstAvatar is { } avatar)
            ViewDirector.Current.Push(
                "TownMemberSubUnitDetail", new TownMemberSubUnitDetailProperties { SubUnitAvatarId = avatar.Id });
    }

    void SetupBonus()
    {
        // Without a deck there is nothing to compare with, so what was drawn before stays.
        if (raidId == 0 || GameEventUtility.EventDeck is not { } deck)
            return;
        var bonus = EntityRepository.Get<GameEventEntity>().GetAvatarBonusModel(RaidType.raid_boss, raidId);
        // Gives one thumbnail per sub-unit, however many of its avatars count: two for sub-unit 7
        // and one for 9 make two thumbnails, and 7 is marked when the deck holds either of its
        // two.
        bonusUnits = [.. bonus.MemoriaBonusAvatars.Where(avatar => avatar.IsValid).GroupBy(avatar => avatar.WearableSubUnitId)
            .Select(avatars => new AvatarThumbnailMiniModel(avatars.Key, avatars.Any(avatar => deck.HasAvatarId(avatar.Id))))];
        bonusUnitScroll.Setup(bonusUnits.Length);
        noBonusUnits.SetActive(bonusUnits is []);
        dropBonusScroll.Setup(RaidType.raid_boss, raidId);
        deckEditBadge.SetActive(IsActiveDeckEditBadge = bonus.IsBadge(deck));
    }
}

public sealed class RaidBossBonusUnitCell : InfiniteGridCell
{
    public AvatarThumbnailMinimum thumbnail = null!;
    public Text nameText = null!;

    public void Setup(AvatarThumbnailMiniModel model)
    {
        thumbnail.Setup(model);
        nameText.Value = MasterDataManager.Current.SubUnit.FirstOrDefault(model.SubUnitId)?.FirstAvatar?.Name ?? "";
    }
}

public sealed class RaidBossGachaCarousel : CommonCarouselBase<RaidBossGachaCell>
{
    RaidBossGachaData[] gachas = [];

    public void Setup(int raidBossId)
    {
        gachas = [.. MasterDataManager.Current.RaidBossGacha.Where(row => row.RaidBossId == raidBossId && row.IsValid)];
        Node.SetActive(gachas is not []);
        // The hidden carousel is left unset, with a warning in the log, because there is no row
        // for a cell to index.
        if (gachas is [])
            Log.Warning("バナー情報が未登録です。");
        else
            Set(gachas.Length);
    }

    /// <summary>
    /// Index and gachas are read at the click, not when the cell is created, so the button follows
    /// the row that the cell has by then.
    /// </summary>
    protected override void OnCreateCell(RaidBossGachaCell cell) => cell.banner.Button.OnClickUp.AddListener(() =>
        ViewDirector.Current
            .Replace("TownGachaTop", new TownGachaTopProperties { MenuId = gachas[cell.Index].GachaMenuId }));

    protected override void OnUpdateCell(RaidBossGachaCell cell) => cell.banner.SetupTextureLoader(
        ResourcePaths.Format(PathType.GameEventBanner, gachas[cell.Index].GachaBannerResourceId, ResourcePaths.LanguageSuffix));
}

public sealed class RaidBossGachaCell : InfiniteGridCell
{
    public CommonBanner banner = null!;
}
