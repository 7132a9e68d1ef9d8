/*
 * Holds one float resistance for each named state, from lowered accuracy or defense to hunger and
 * confusion. It is reached through UnitSpecialParameter.state_resistance_percentage, which starts
 * as a new instance and not null.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitStateResistancePercentage
{
    public float accuracy_down;
    public float anxiety;
    public float attack_down;
    public float confusion;
    public float critical_rate_down;
    public float defense_down;
    public float discouragement;
    public float envy;
    public float evasion_down;
    public float fall_down;
    public float highly_poisonous;
    public float hunger;
    public float noise;
    public float obsession;
    public float physical_defense_down;
    public float spiritual_defense_down;
    public float weakness;
}
