/*
 * Numbers the tour states from 1, leaving 0 undefined.
 */
namespace MasterData;

public enum GvgTourStatusType
{
    active = 1,
    out_of_season = 2,
    suspension = 3,
    condition_unmet = 4,
    keep_result = 5,
    maintenance = 6,
    pre_declare = 7,
    aggregation = 8,
}
