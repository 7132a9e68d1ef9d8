/*
 * Keeps the ordered list of units for one team and guards what may join it. Placed units come in
 * through AddDeckUnit with their slot, waiting ones through AddWaitingUnit without one, and both
 * end in Add, which tells the unit its place. A refused unit is logged and left out. Removal
 * leaves a gap in the numbering until RefreshOrder is called.
 */
namespace Korvane.Network.Models;

public enum TeamType { Front, Support, Waiting }

/// <summary>One of a deck's three teams. Only the front team is limited in size, and those who wait have no slots.</summary>
public sealed class Team(TeamType teamType)
{
    readonly List<TeamUnit> teamUnits = [];

    public TeamType TeamType => teamType;

    /// <summary>With an empty unit for each empty slot.</summary>
    public IReadOnlyList<TeamUnit> TeamUnits => teamUnits;

    public int MaxTeamPosition => teamType == TeamType.Waiting ? 0 : teamUnits.Count;
    /// <summary>
    /// Support slots are counted after the main ones, so a support team of 2 gives MaxMainDeckSize
    /// + 2.
    /// </summary>
    public int MaxDeckPosition => MaxTeamPosition + (teamType == TeamType.Support ? DeckConstants.MaxMainDeckSize : 0);
    public bool IsFullDeckUnit => teamType == TeamType.Front && teamUnits.Count >= DeckConstants.MaxMainDeckSize;

    /// <summary>Some slot holds a unit.</summary>
    public bool IsEmptyAssigned => teamUnits.Exists(unit => !unit.IsEmpty);

    public bool IsBadge => teamUnits.Exists(unit => unit.IsEquipmentsBadge);

    public void AddWaitingUnit(TeamUnit teamUnit)
    {
        if (teamType == TeamType.Waiting)
            Add(teamUnit, deckUnit: null);
        else
            Log.Error($"チーム({teamType})には不参加のユニットは追加できません");
    }

    public void AddDeckUnit(IDeckUnit deckUnit, TeamUnit teamUnit)
    {
        // The list stays unchanged both when the front team is full and when the position is
        // already taken.
        if (IsFullDeckUnit)
            Log.Error($"最大サイズ({DeckConstants.MaxMainDeckSize})を超えてデッキユニット({deckUnit.UnitId})を追加することはできません");
        else if (teamUnits.Exists(unit => unit.DeckUnit?.Position == deckUnit.Position))
            Log.Error($"このデッキの位置({deckUnit.Position})は既に存在しています");
        else
            Add(teamUnit, deckUnit);
    }

    public TeamUnit? RemoveTeamSubUnit(int playerSubUnitId)
    {
        if (Find(playerSubUnitId) is not { } unit)
            return DataFault.Report<TeamUnit>($"チーム({teamType})に存在しないサブユニット({playerSubUnitId})を削除しようとしました");
        teamUnits.Remove(unit);
        return unit;
    }

    /// <summary>Numbers the units anew, after some were removed.</summary>
    public void RefreshOrder()
    {
        // If the middle one of 0, 1, 2 was removed, 2 becomes 1 here. Only units without a slot
        // report this number; the others report that of their slot.
        foreach (var (index, unit) in teamUnits.Index())
            unit.SetDeckUnit(unit.DeckUnit, index);
    }

    public void NotifyUpdate(UnitPlayerSubUnit updatedUnit) => Find(updatedUnit.id)?.NotifyUpdate(updatedUnit);

    public void Clear() => teamUnits.Clear();

    TeamUnit? Find(int playerSubUnitId) => teamUnits.FirstWith(static unit => unit.PlayerSubUnitId, playerSubUnitId);

    void Add(TeamUnit teamUnit, IDeckUnit? deckUnit)
    {
        // Count is read before the unit joins the list, so the first one gets 0.
        teamUnit.SetDeckUnit(deckUnit, teamUnits.Count);
        teamUnits.Add(teamUnit);
    }
}
