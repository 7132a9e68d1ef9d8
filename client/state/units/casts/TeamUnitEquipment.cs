namespace Pellox.Network.Models;

/// <summary>One equipment slot of a unit. It is closed until it is given a kind.</summary>
public sealed class TeamUnitEquipment(int index)
{
    IEnumerable<EquipmentEquipment> offered = [];
    int wearerSubUnitId;
    bool? isBadge;

    public int Index => index;
    public bool IsSubEquipment => index >= EquipmentConstants.StartSubEquipmentIndex;
    public bool IsOpened => EquipmentType != 0;
    public EquipmentType EquipmentType { get; private set; }
    public EquipableUnitType EquipableUnitType { get; private set; }
    public EquipmentEquipment? Equipment { get; private set; }
    public int PlayerEquipmentId => Equipment?.player_equipment_id ?? EquipmentConstants.EmptyEquipmentPlayerId;
    public bool IsEmpty => PlayerEquipmentId == EquipmentConstants.EmptyEquipmentPlayerId;

    /// <summary>The inventory holds something better for this slot. It is searched once somebody asks: few slots are shown.</summary>
    public bool IsBadge => isBadge ??= offered.Any(piece => IsWeakerThan(piece, wearerSubUnitId));

    public void SetEquipmentType(EquipmentType equipmentType, EquipableUnitType equipableUnitType) =>
        (EquipmentType, EquipableUnitType) = (equipmentType, equipableUnitType);

    public void SetEquipment(EquipmentEquipment piece)
    {
        if (piece.Fits(EquipmentType, EquipableUnitType))
        {
            Equipment = piece;
            return;
        }
        var unitKind = piece.EquipmentData?.EquipableUnitType;
        Log.ErrorOnce($"装備タイプ({EquipmentType}:{piece.EquipmentType})に({EquipableUnitType}:{unitKind})は装備できません");
    }

    public void RemoveEquipment() => Equipment = null;

    public void SetBadge(bool isBadge) => this.isBadge = isBadge;

    public void UpdateBadge(IEnumerable<EquipmentEquipment> pieces, int targetSubUnitId) =>
        (isBadge, offered, wearerSubUnitId) = (null, pieces, targetSubUnitId);

    /// <summary>
    /// Pieces are compared unstrengthened, as strengthening can be handed on, and then as they would be with it: a piece of a lower level
    /// makes less of it. A locked piece is never weaker.
    /// </summary>
    public bool IsWeakerThan(EquipmentEquipment piece, int targetSubUnitId) =>
        (IsEmpty || (!Equipment!.IsLocked && Equipment.ScoreAtMinGrowLevel < piece.ScoreAtMinGrowLevel))
        && piece.IsEquipable(EquipableUnitType, EquipmentType, PlayerEquipmentId, index, targetSubUnitId)
        && (IsEmpty || Equipment!.Score < ScoreHereOf(piece));

    /// <summary>The score that a piece will have here, where it takes over the strengthening of the one that it replaces.</summary>
    public int ScoreHereOf(EquipmentEquipment piece) => piece.ScoreAt(Math.Max(Equipment?.grow_level ?? 0, piece.grow_level));
}
