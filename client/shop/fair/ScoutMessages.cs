/*
 * Carry clicks on units and offers, and the call for more, to the top layer.
 */
namespace Korvane.Town.Scout;

// All on the Town's broker.
public readonly record struct ApplicableUnitCellClickMessage(int PlayerSubUnitId, int ProductId);

public readonly record struct ScoutBoardCellClickMessage(int ProductId);

public readonly record struct ScoutBoardAddScrollMessage;
