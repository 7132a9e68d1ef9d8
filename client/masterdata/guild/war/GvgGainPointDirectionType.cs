/*
 * Gives the direction of a GvgSiteTypeGainPointSettingData entry, either head_from or tail_from.
 */
namespace MasterData;

public enum GvgGainPointDirectionType
{
    head_from = 1,
    tail_from = 2,
}
