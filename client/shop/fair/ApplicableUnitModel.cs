/*
 * Builds the list of units that can be put on offer or already are, and gives each a state that
 * decides what a tap does. All takes the current listings first and then the player's own units,
 * with one constructor for each kind. The listing constructor fixes the state, while the other
 * works it out from cool times, deck use and the listing limit. ApplicableUnitCell reads the state
 * to choose between a toast and a click message.
 */
using Korvane.Town.Member;

namespace Korvane.Town.Scout;

/// <summary>Whether a unit can be offered, and if not, the first reason why.</summary>
public enum CellState { Applicable, CurrentlyListed, GetCoolTime, BreedCoolTime, PartyUsed, LinkSkill, ListingLimit, EarnUnit }

/// <summary>One of the player's units that has a lamp, at home or on offer.</summary>
public sealed class ApplicableUnitModel : UnitSortFilter.IModel
{
    public ApplicableUnitModel(MarketplaceSaleInfo listing, ScoutListModel offer)
    {
        (Avatar, TotalBattlePoint, InsertedAt) = (offer.Avatar, listing.total_battle_point, listing.InsertedAt);
        (ThumbnailModel, ProductId, State) = (offer.AvatarThumbnailModel, offer.ProductId, CellState.CurrentlyListed);
    }

    /// <summary>
    /// A unit without a duet record counts as level 1 with no cool-down. IsBreedCoolTime can be
    /// true only when the record exists, which is what duets! relies on.
    /// </summary>
    public ApplicableUnitModel(UnitPlayerSubUnit unit, bool isListingLimit)
    {
        var duets = EntityRepository.Get<PlayerBreedEntity>().GetPlayerBreedSubUnitOrNull(unit.id);
        var isUsed = AvatarThumbnailUtility.IsAssignedAnyDeck(unit.id, out var isLinked, out var isBusking);
        (Avatar, TotalBattlePoint, InsertedAt) = (unit.SubUnitAvatar!, unit.character.total_battle_point, unit.character.InsertedAt);
        (IsGetCoolTime, IsBreedCoolTime) = (unit.character.InsertedCoolTimeSpan > TimeSpan.Zero, duets is { IsCoolDown: true });
        ThumbnailModel = new(unit)
        {
            TeamInfo = new(TeamType.Waiting, 0, isLinked, isUsed, isBusking),
            BreedInfo = new(duets?.DisplayBreedLevel ?? 1, IsBreedCoolTime ? duets!.BreedCoolDownEndAtTimeSpan : TimeSpan.Zero),
            InsertedInfo = new(unit.character.InsertedCoolTimeSpan),
        };
        // The first match wins, so the order sets which reason the player sees. A linked unit that
        // is also in a deck reports LinkSkill, and a deck unit reports PartyUsed even when the
        // limit is reached.
        State = IsGetCoolTime ? CellState.GetCoolTime
            : IsBreedCoolTime ? CellState.BreedCoolTime
            : isLinked ? CellState.LinkSkill
            : isBusking ? CellState.EarnUnit
            : isUsed ? CellState.PartyUsed
            : isListingLimit ? CellState.ListingLimit
            : CellState.Applicable;
    }

    public SubUnitAvatarData Avatar { get; }
    /// <summary>
    /// Empty when the avatar has no character, so sorting gets a string and not null.
    /// </summary>
    public string Phonetic => Avatar.Character?.Phonetic ?? "";
    public int TotalBattlePoint { get; }
    public DateTimeOffset InsertedAt { get; }
    public ThumbnailModel ThumbnailModel { get; }
    public CellState State { get; }
    public bool IsGetCoolTime { get; }
    public bool IsBreedCoolTime { get; }

    /// <summary>0 for one on offer.</summary>
    public int PlayerSubUnitId => ThumbnailModel.PlayerSubUnitId;

    /// <summary>0 for one at home.</summary>
    public int ProductId { get; }

    /// <summary>Those on offer come first.</summary>
    public static List<ApplicableUnitModel> All(MarketplaceSaleInfo[] listings)
    {
        // Counts every listing, including those left out below for want of an offer model. With a
        // limit of 10, 9 listings leave room and 10 do not. The player's own units must have a
        // token id above 0 and an avatar, and must not be lite-awakened.
        var isListingLimit = listings.Length >= CommonSettingType.listing_unit_max_count.ToValue();
        return
        [
            .. from listing in listings
                let offer = ScoutListModel.Of(listing.product)
                where offer is not null
                select new ApplicableUnitModel(listing, offer),
            .. from unit in EntityRepository.Get<PlayerUnitEntity>().SubUnits
                where unit.character.token_id > 0 && unit is { SubUnitAvatar: not null, Unit.IsLiteAwaken: false }
                select new ApplicableUnitModel(unit, isListingLimit),
        ];
    }
}
