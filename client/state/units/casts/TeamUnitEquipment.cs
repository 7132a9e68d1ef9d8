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

    /// <summary>Below any piece's if it is empty.</summary>
    public int GrowLevel => Equipment?.grow_level ?? -1;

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

    /// <summary>Whether the piece would do better here. One that is locked stays.</summary>
    public bool IsWeakerThan(EquipmentEquipment piece, int targetSubUnitId) =>
        Equipment is not { IsLocked: true } && CanTake(piece, targetSubUnitId) && (IsEmpty || Equipment!.Score < ScoreHereOf(piece));

    public bool CanTake(EquipmentEquipment piece, int targetSubUnitId) => piece.IsEquipable(
        EquipableUnitType, EquipmentType, EquipmentConstants.EmptyEquipmentPlayerId, index, targetSubUnitId);

    /// <summary>The score that a piece will have here, where it takes over the strengthening of the one that it replaces.</summary>
    public int ScoreHereOf(EquipmentEquipment piece) => piece.ScoreAt(Math.Max(GrowLevel, piece.grow_level));
}
