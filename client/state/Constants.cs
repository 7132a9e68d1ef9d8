namespace Korvane.Network.Models;

public static class UnitConstants
{
    public const int EmptyUnitId = 0;
}

public static class SkillConstants
{
    public const long EmptySkillId = 0;
    public const int MaxCenterSkillCount = 4;
}

public static class DeckConstants
{
    public const int EmptyDeckNumber = 0;
    public const int ProduceDeckNumber = 1;

    /// <summary>The size of the front team; later positions are in support.</summary>
    public const int MaxMainDeckSize = 6;

    public static TeamType TeamOf(int position) => position >= MaxMainDeckSize ? TeamType.Support : TeamType.Front;
}

public static class EquipmentConstants
{
    public const int EmptyEquipmentPlayerId = 0;
    public const int EmptyEquipmentCount = 0;
    public const int StartEquipmentIndex = 1;
    public const int StartSubEquipmentIndex = 4;
    public const int MaxEquipmentSlotCount = 6;

    /// <summary>How far a piece's level may lie above the player's rank for it to be worn.</summary>
    public const int UnderPlayerRankOffsetLevel = 10;
}

public static class BlockListConstants
{
    public const int MaxBlockCount = 100;
}
