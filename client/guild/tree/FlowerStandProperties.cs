/*
 * Carries the chosen tree, and for the detail dialog its level, between views as keyed values;
 * both classes store the id under the same key.
 */
namespace Korvane.Town.FlowerStand;

public sealed class TownFlowerStandGrowProperties : Properties
{
    public int FlowerStandId { get => Get<int>("KeyFlowerStandId"); set => Set("KeyFlowerStandId", value); }
}

public sealed class TownFlowerStandDetailDialogProperties : Properties
{
    public int Id { get => Get<int>("KeyFlowerStandId"); set => Set("KeyFlowerStandId", value); }
    public int Level { get => Get<int>("KeyFlowerStandLevel"); set => Set("KeyFlowerStandLevel", value); }
}

public sealed class PopTownFlowerStandLevelUpProperties : Properties;
