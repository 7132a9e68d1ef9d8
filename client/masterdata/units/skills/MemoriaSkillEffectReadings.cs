/*
 * Typed values of two kinds of memoria effect, compared by content as records are.
 */
namespace MasterData;

public sealed record MemoriaSkillEffectParameterUp(UnitParameterType UnitParameterType, AddType AddType, float Value);

/// <param name="Value">A fraction: 0.1 adds 10 %.</param>
public sealed record MemoriaSkillEffectEventGainBonus(ItemType ItemType, int ItemId, AddType AddType, float Value);
