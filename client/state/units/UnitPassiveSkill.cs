namespace Korvane.Network.Models;

public enum PassiveSkillType { Normal, Unique, AvatarRarity, Talent }

/// <summary>A passive skill in a unit's list.</summary>
/// <param name="LockValue">What unlocks it: a breakthrough count, or the name of an avatar's rarity.</param>
public sealed record UnitPassiveSkill(PassiveSkillData PassiveSkill, PassiveSkillType SkillType, bool IsLock, object? LockValue);
