/*
 * Builds the asset path of a sprite from a fixed kind and the name of an enum member, and loads it
 * through BuiltIn. Rarities go through Art, the rest through the Icon helpers. Since member names
 * become part of the path, renaming a member or a picture breaks the link without a compile error.
 */
namespace Pellox.Common;

/// <summary>The built-in picture that stands for a rarity, a light, a weapon or a flair; null for those that have none.</summary>
public static class Marks
{
    public static Sprite? Frame(AvatarRarity rarity) => Art("frame", rarity);

    public static Sprite? Ground(AvatarRarity rarity) => Art("ground", rarity);

    public static Sprite? Stars(AvatarRarity rarity) => Art("stars", rarity);

    public static Sprite? Of(UnitElementType element) => element > UnitElementType.none ? Icon("element", element) : null;

    public static Sprite? Of(WeaponType weapon) => Icon("weapon", weapon);

    /// <summary>
    /// Talents map to pictures whose names differ from the members', so each needs its own arm.
    /// </summary>
    public static Sprite? Of(UnitTalentType talent) => talent switch
    {
        UnitTalentType.strength => Icon("bellpole"),
        UnitTalentType.agility => Icon("flower"),
        UnitTalentType.intelligence => Icon("notes"),
        UnitTalentType.vitality => Icon("soup"),
        _ => null,
    };

    public static Sprite? Of(EquipmentType type, EquipableUnitType wielder) => type switch
    {
        EquipmentType.weapon => wielder == EquipableUnitType.all ? Icon("duel") : Icon("weapon", wielder),
        EquipmentType.armor => Icon("coat"),
        EquipmentType.ring => Icon("ring"),
        _ => null,
    };

    /// <summary>
    /// Values outside n to ur give null without a load; Stars(AvatarRarity.n) asks for
    /// "Built-in/Art/starsn".
    /// </summary>
    static Sprite? Art(string kind, AvatarRarity rarity) =>
        rarity is >= AvatarRarity.n and <= AvatarRarity.ur ? BuiltIn.Load<Sprite>($"Built-in/Art/{kind}{rarity}") : null;

    /// <summary>
    /// An undefined value would print as a number, so it gives null instead of a path.
    /// </summary>
    static Sprite? Icon<T>(string kind, T member) where T : struct, Enum => Enum.IsDefined(member) ? Icon($"{kind}{member}") : null;

    static Sprite? Icon(string name) => BuiltIn.Load<Sprite>($"Built-in/Icons/{name}");
}
