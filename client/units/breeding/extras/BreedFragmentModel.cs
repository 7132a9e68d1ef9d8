/*
 * Ties the amount held of one kind of fragment to what the present choice leaves of it, and
 * carries the thumbnail that shows both. The selection layer calls Fill on every model after each
 * change.
 */
using Korvane.Town.Member;

namespace Korvane.Town.Breed;

/// <summary>The fragments that the player holds of one kind of unit.</summary>
public sealed class BreedFragmentModel(SubUnitAvatarData avatar, int quantity) : UnitSortFilter.IModel
{
    public int SubUnitId => avatar.WearableSubUnitId;
    public int Quantity { get; } = quantity;

    /// <summary>What the chosen slots leave of them.</summary>
    public int RemainingQuantity { get; private set; } = quantity;

    public string Phonetic => avatar.Character?.Phonetic ?? "";

    public ThumbnailModel ThumbnailModel { get; } =
        new FragmentThumbnailModel(avatar.WearableSubUnitId, avatar.Rarity, avatar.WearableUnit?.WeaponType, avatar.ElementType)
        {
            SortValue = avatar.Name,
        };

    int UnitSortFilter.IModel.TotalBattlePoint => 0;
    DateTimeOffset UnitSortFilter.IModel.InsertedAt => default;

    public void Fill(int slots)
    {
        // Counted from Quantity and not from the last remainder, so repeated calls do not add up.
        // If a slot took 10, then 25 held and two slots filled would leave 5, too few for a third,
        // and the thumbnail would turn grey.
        RemainingQuantity = Quantity - slots * BreedRecords.FragmentsPerSlot;
        var isEnough = RemainingQuantity >= BreedRecords.FragmentsPerSlot;
        ThumbnailModel.SelectInfo = new(isEnable: slots > 0, isInteractable: isEnough, isGrayout: !isEnough);
    }
}
