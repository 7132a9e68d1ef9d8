/*
 * Brings the lineup records of five gacha kinds into one model. Each public constructor first runs
 * the private one, which sets the kind, the lineup id, the backgrounds and the featured item, and
 * then adds its own bonus, balloon, payments or box. Avatar data is looked up only when first
 * read, through PickUpAvatarModel.
 */
namespace Korvane.Town.Gacha;

/// <summary>One lineup of a gacha, and what it features.</summary>
public sealed class PickUpModel
{
    /// <summary>
    /// Stands in for kinds whose records are given no lineup id here, the duplication and shared
    /// box gachas.
    /// </summary>
    const int DefaultLineupId = 1;

    public PickUpModel(GachaSwitchingGachaLineup lineup, GachaPlayLimitInfo limit, CouponModel? coupon)
        : this(GachaType.switching_gacha, lineup.lineup_id, lineup.pickup, lineup.background_display_info, lineup.is_exist_treasure_chest)
    {
        BonusItemModel = BonusItemModel.OrNone(lineup.bonus_item_entity);
        // A scenario with neither free text nor a known item type gets no balloon, since its
        // message would have nothing to name.
        BalloonModel = lineup.scenario.is_freetext || Enum.IsDefined(lineup.scenario.item_entity.ItemType) ? new(lineup.scenario) : null;
        // The position in the server's array becomes the payment's index, so the order must be
        // kept.
        PaymentModels = [.. lineup.payment_units.Select((unit, index) => new PaymentModel(index, unit, limit, coupon))];
    }

    public PickUpModel(GachaStepupGachaLineup lineup, GachaStepupGachaDetail detail)
        : this(GachaType.stepup_gacha, lineup.lineup_id, lineup.pickup, lineup.background_display_info, lineup.is_exist_treasure_chest)
    {
        BonusItemModel = BonusItemModel.OrNone(lineup.bonus_item_entity);
        // An empty appeal text leaves the balloon null, and the step numbers it would carry are
        // then absent too.
        if (lineup.appeal_text != "")
            BalloonModel = new(lineup.appeal_text, detail.current_step_number, detail.max_step_number, detail.current_round);
    }

    /// <summary>
    /// IsEnableItem can be read here because the private constructor has already run.
    /// </summary>
    public PickUpModel(GachaRankupGachaLineupGroup group, GachaRankupGachaDetail detail)
        : this(GachaType.rankup_gacha, group.lineup_id, group.pickup, detail.background_display_info, group.is_exist_treasure_chest) =>
        BalloonModel = IsEnableItem ? new(detail) : null;

    public PickUpModel(GachaDuplicationGachaDetail detail)
        : this(GachaType.duplication_gacha, DefaultLineupId, new(), detail.background_display_info, hasChest: false)
    {
        // Here the bonus comes from a range, so its minimum and maximum may differ.
        BonusItemModel = BonusItemModel.OrNone(detail.duplication_info);
        if (detail.is_limit)
            BalloonModel = new("gacha.bills.done");
    }

    /// <summary>
    /// The item is taken from the box and replaces whatever the private constructor derived from
    /// the blank pickup.
    /// </summary>
    public PickUpModel(GachaSharedBoxGachaSharedBox box, GachaSharedBoxGachaDetail detail)
        : this(GachaType.shared_box_gacha, DefaultLineupId, new(), detail.background_display_info, detail.treasure_chest_info.IsEnable) =>
        (SharedBoxDetail, ItemType, ItemId) = (detail, box.ItemType, box.item_id);

    PickUpModel(GachaType type, int lineupId, GachaPickup pickup, GachaBackgroundDisplayInfo[] displays, bool hasChest)
    {
        (GachaType, LineupId, IsExistTreasureChest) = (type, lineupId, hasChest);
        // Display types that ToDisplay doesn't know become null, and OfType drops them, so the
        // array may be shorter than the server's.
        BackgroundDisplays = [.. displays.Select(ToDisplay).OfType<IGachaBackgroundDisplay>()];
        // The server sends a plain number. One that matches no ItemType leaves type and id at
        // their defaults.
        IsEnableItem = Enum.IsDefined((ItemType)pickup.item_type);
        if (IsEnableItem)
            (ItemType, ItemId) = ((ItemType)pickup.item_type, pickup.item_id);
    }

    public GachaType GachaType { get; }
    public int LineupId { get; }

    /// <summary>It features something.</summary>
    public bool IsEnableItem { get; }

    public ItemType ItemType { get; }
    public int ItemId { get; }
    public BonusItemModel? BonusItemModel { get; }
    public BalloonModel? BalloonModel { get; }

    /// <summary>Only the lineups of a switching gacha have their own.</summary>
    public PaymentModel[] PaymentModels { get; } = [];

    public IGachaBackgroundDisplay[] BackgroundDisplays { get; }
    public bool IsExistTreasureChest { get; }
    public GachaSharedBoxGachaDetail? SharedBoxDetail { get; }
    public bool IsSharedBox => SharedBoxDetail is not null;
    /// <summary>
    /// Created on first read and then reused, so that the avatar cached inside it is kept. Items
    /// other than sub-unit fragments give null.
    /// </summary>
    public PickUpAvatarModel? AvatarModel => ItemType == ItemType.sub_unit_fragment ? field ??= new(ItemId) : null;

    /// <summary>Stubs go by the name of their performer.</summary>
    public string Name => IsEnableItem ? AvatarModel?.SubUnitAvatar?.Name ?? ItemType.ToName(ItemId) : "";

    static IGachaBackgroundDisplay? ToDisplay(GachaBackgroundDisplayInfo info) =>
        (GachaBackgroundDisplayType)info.background_display_type switch
        {
            GachaBackgroundDisplayType.image => new ImageGachaBackgroundDisplay(info),
            GachaBackgroundDisplayType.video => new MovieGachaBackgroundDisplay(info),
            _ => null,
        };
}

/// <param name="avatarId">Despite its name, the id of a sub-unit.</param>
public sealed class PickUpAvatarModel(int avatarId)
{
    public int AvatarId => avatarId;
    /// <summary>
    /// Only a found avatar is cached. After a miss, each further read searches the game data again.
    /// </summary>
    public SubUnitAvatarData? SubUnitAvatar =>
        field ??= MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(avatarId)?.FirstAvatar;
}
