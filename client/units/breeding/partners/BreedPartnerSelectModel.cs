using Korvane.Town.Member;

namespace Korvane.Town.Breed;

/// <summary>A unit that may be the partner. It is grey while its voice rests.</summary>
public sealed class BreedPartnerSelectModel(UnitPlayerSubUnit unit) : UnitSortFilter.IModel
{
    public UnitPlayerSubUnit PlayerSubUnit => unit;
    public string Phonetic => unit.character.Character?.Phonetic ?? "";
    public int TotalBattlePoint => unit.character.total_battle_point;
    public DateTimeOffset InsertedAt { get; } = unit.character.InsertedAt;
    public ThumbnailModel ThumbnailModel { get; } = new(unit);

    public void UpdateModel(SortData sort)
    {
        var rest = unit.BreedRecord?.BreedCoolDownEndAtTimeSpan ?? TimeSpan.Zero;
        // A partner who cannot lead has no level to show, but may be resting all the same.
        ThumbnailModel.BreedInfo = new(unit.character.IsLockedBreed ? 0 : unit.BreedLevel, rest);
        ThumbnailModel.SelectInfo = new(isGrayout: rest > TimeSpan.Zero);
        ThumbnailModel.SortValue = sort.SortType == 0 ? TotalBattlePoint.ToDigitSeparatorString() : unit.SubUnitAvatar?.Name ?? "";
    }
}
