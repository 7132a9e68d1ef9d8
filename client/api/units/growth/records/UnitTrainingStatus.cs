/*
 * Adds training_value to the four attributes that UnitBaseParameter also holds.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitTrainingStatus
{
    public int agility;
    public int intelligence;
    public int strength;
    public int training_value;
    public int vitality;
}
