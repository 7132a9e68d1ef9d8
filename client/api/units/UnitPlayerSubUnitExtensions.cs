namespace Korvane.Network.Apis;

public static class UnitPlayerSubUnitExtensions
{
    /// <summary>Stores each unit, and returns the changes of those that were held already.</summary>
    public static UnitUpdateDifference[] ToUpdateEntity(this IEnumerable<UnitPlayerSubUnit> units) =>
        [.. units.Select(unit => unit.ToUpdateEntity()).OfType<UnitUpdateDifference>()];

    /// <summary>Stores the unit and shows what changed. An empty record means that no unit changed.</summary>
    public static void UpdateWithParameterBox(this UnitPlayerSubUnit unit)
    {
        if (unit.character.unit_id != UnitConstants.EmptyUnitId)
            unit.ToUpdateEntity()?.ShowParameterBox();
    }

    public static bool IsAwakenedOrLiteAwakened(this IPlayerUnit unit) => unit.IsAwakened || unit.IsLiteAwakened;
}
