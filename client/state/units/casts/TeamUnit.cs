/*
 * Joins a player's unit record to its place in one deck and to its equipment slots. Create builds
 * the slots and opens them from the record; after that, SetDeckUnit gives the place, SetEquipments
 * fills the slots and UpdateEquipmentBadges offers them the inventory. The place should be set
 * before the badges, because a unit without a slot counts as waiting and is offered nothing. A
 * unit made by CreateSubUnit has no record and no slots, and stays empty.
 */
namespace Korvane.Network.Models;

/// <summary>A unit within one deck, with its equipment slots; or an empty place.</summary>
public sealed class TeamUnit
{
    TeamUnitEquipment[] equipments = [];
    /// <summary>
    /// Counts only while DeckUnit is null; otherwise TeamPosition comes from the slot.
    /// </summary>
    int teamPosition;

    TeamUnit(int playerSubUnitId, int deckNumber) => (PlayerSubUnitId, DeckNumber) = (playerSubUnitId, deckNumber);

    public int PlayerSubUnitId { get; }
    public int DeckNumber { get; }

    /// <summary>The slot it sits in; null while it waits.</summary>
    public IDeckUnit? DeckUnit { get; private set; }

    public UnitPlayerSubUnit? SubPlayerUnit { get; private set; }
    public IPlayerUnit? PlayerUnit => SubPlayerUnit;
    public bool IsEmpty => SubPlayerUnit is null;
    public TeamType TeamType => DeckUnit is null ? TeamType.Waiting : DeckConstants.TeamOf(DeckUnit.Position);
    public int TeamPosition => DeckUnit?.TeamPosition ?? teamPosition;
    public SubUnitData? SubUnit => SubPlayerUnit?.Unit;
    public SubUnitAvatarData? SubUnitAvatar => SubPlayerUnit?.SubUnitAvatar;
    public IAvatar? Avatar => SubUnitAvatar;
    public int AvatarId => Avatar?.AvatarId ?? 0;
    public UnitType UnitType => SubUnit?.UnitType ?? 0;
    public WeaponType WeaponType => SubUnit?.WeaponType ?? 0;
    public long TotalBattlePoint => SubPlayerUnit?.character.total_battle_point ?? 0;

    /// <summary>Weapon, armour and ring, then the three sub slots, open or not.</summary>
    public IReadOnlyList<TeamUnitEquipment> Equipments => equipments;

    public bool IsEquipmentsBadge => equipments.Any(slot => slot.IsBadge);
    public bool IsBadge => IsEquipmentsBadge;

    public static TeamUnit Create(UnitPlayerSubUnit unit, int deckNumber)
    {
        var teamUnit = new TeamUnit(unit.id, deckNumber) { SubPlayerUnit = unit };
        var indices = Enumerable.Range(EquipmentConstants.StartEquipmentIndex, EquipmentConstants.MaxEquipmentSlotCount);
        teamUnit.equipments = [.. indices.Select(index => new TeamUnitEquipment(index))];
        // Comes after the record is set, because the weapon kind is read through SubPlayerUnit.
        teamUnit.OpenSlots(unit);
        return teamUnit;
    }

    /// <summary>A place without a unit record, and so without equipment slots.</summary>
    public static TeamUnit CreateSubUnit(int playerSubUnitId, int deckNumber) => new(playerSubUnitId, deckNumber);

    public void SetDeckUnit(IDeckUnit? deckUnit, int position) => (DeckUnit, teamPosition) = (deckUnit, position);

    /// <summary>
    /// Only weapons are bound to the unit's weapon kind. Armour and rings, and a weapon when the
    /// unit's master data is missing, get the value for all units.
    /// </summary>
    public EquipableUnitType GetEquipableUnitType(EquipmentType equipmentType) =>
        equipmentType == EquipmentType.weapon && SubUnit is { } kind ? kind.WeaponType.ToEquipableUnitType() : EquipableUnitType.all;

    public TeamUnitEquipment? GetEquipment(int index) =>
        equipments.FirstWith(static slot => slot.Index, index)
        ?? DataFault.Report<TeamUnitEquipment>($"ユニットの武具枠({index})は初期化されていません");

    /// <summary>Fills each slot with what this unit wears among the given pieces.</summary>
    public void SetEquipments(IEnumerable<EquipmentEquipment> pieces)
    {
        foreach (var slot in equipments)
        {
            // A piece must match both the wearer and the slot index. SetEquipment then checks it
            // against the slot's kind, so the slots have to be opened first; a piece that does not
            // fit is logged and the slot keeps what it had.
            if (pieces.FirstWith(piece => (piece.player_sub_unit_id, piece.equipped_index), (PlayerSubUnitId, slot.Index)) is { } worn)
                slot.SetEquipment(worn);
            else
                slot.RemoveEquipment();
        }
    }

    /// <summary>Only a placed unit asks for better equipment.</summary>
    public void UpdateEquipmentBadges(IEnumerable<EquipmentEquipment> pieces)
    {
        // An empty offer also clears the badges of a unit that has gone back to waiting. The slots
        // hold on to this sequence and search it only when a badge is read.
        var offered = TeamType == TeamType.Waiting ? [] : pieces;
        // The record cannot be null here: a unit without one has no slots, so the loop does not
        // run.
        foreach (var slot in equipments)
            slot.UpdateBadge(offered, SubPlayerUnit!.character.unit_id);
    }

    public void NotifyUpdate(UnitPlayerSubUnit updatedUnit)
    {
        // An empty place stops here too, since its missing id equals no number. It therefore never
        // takes on a record.
        if (SubPlayerUnit?.id != updatedUnit.id)
            return;
        // Compared before the record is replaced, or the new list would be compared with itself.
        var hasSameSlots = SubPlayerUnit.character.sub_equipment_slots.SequenceEqual(updatedUnit.character.sub_equipment_slots);
        SubPlayerUnit = updatedUnit;
        if (hasSameSlots)
            return;
        // Needs the new record in place. The badges follow because what a slot can take depends on
        // its kind.
        OpenSlots(updatedUnit);
        UpdateEquipmentBadges(EntityRepository.Get<PlayerEquipmentEntity>()?.Equipments ?? []);
    }

    void OpenSlots(UnitPlayerSubUnit unit)
    {
        EquipmentType[] kinds = [EquipmentType.weapon, EquipmentType.armor, EquipmentType.ring, .. unit.character.SubEquipmentTypes];
        // Zip stops at the shorter list, so with only one sub kind the last two of six slots are
        // not touched and, on a new unit, stay closed.
        foreach (var (slot, kind) in equipments.Zip(kinds))
            slot.SetEquipmentType(kind, GetEquipableUnitType(kind));
    }
}
