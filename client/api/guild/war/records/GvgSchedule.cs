namespace Korvane.Network.Apis;

public sealed partial class GvgSchedule
{
    public string aggregate_end = "";
    public string aggregate_start = "";
    public string checkpoint_time = "";
    public string conquer_end = "";
    public string conquer_start = "";
    public string deck_fixed_term_end = "";
    public string deck_fixed_term_start = "";
    public string declare_war_end = "";
    public string declare_war_start = "";
    public bool is_pre_matching;
    public string next_day_entry_start = "";
    public string pre_matching_end = "";
    public string standby_conquer_end = "";
    public string standby_conquer_start = "";
    public string[] suspension_datetime_list = [];
    public string[] suspension_week_datetime_list = [];
}
