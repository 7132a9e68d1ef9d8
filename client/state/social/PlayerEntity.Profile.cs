/*
 * Applies profile edits to the Player record, one field for each update type. UpdateProfile hands
 * every pair of type and text to Apply, which writes plain strings directly and sends the other
 * values through Read to be parsed. Entries stand alone, so one that fails to parse does not stop
 * those after it.
 */
namespace Korvane.Network.Entities;

public partial class PlayerEntity
{
    /// <summary>A value that does not parse is logged and leaves its field as it was.</summary>
    public void UpdateProfile(PlayerProfileUpdateParam[] updateParams)
    {
        foreach (var param in updateParams)
            Apply(param.ProfileUpdateType, param.value);
        // Sent once after the loop, so that listeners find the whole batch applied. It goes out
        // even when the array is empty or nothing parsed.
        PublishMessage();
    }

    /// <summary>
    /// A type without a case here changes nothing and logs nothing.
    /// </summary>
    void Apply(ProfileUpdateType type, string value)
    {
        var shown = Player.profile_display_setting;
        switch (type)
        {
            case ProfileUpdateType.name:
                // The name is also kept in the world settings, where GetPlayerContactInfo reads it
                // without an instance.
                WorldSettings.CurrentWorldWithPlayerName = Player.name = value;
                ComponentLocator.GetOrNull<CrashReportHandler>()?.UpdatePlayerNameAttribute(value);
                break;
            case ProfileUpdateType.description:
                Player.description = value;
                break;
            case ProfileUpdateType.emblem:
                Read(value, ref Player.emblem_id, "称号");
                break;
            case ProfileUpdateType.profile_icon:
                Read(value, ref Player.profile_icon_id, "サムネイル");
                break;
            case ProfileUpdateType.profile_icon_frame:
                Read(value, ref Player.profile_icon_frame_id, "サムネイル枠");
                break;
            case ProfileUpdateType.sub_unit_id:
                Read(value, ref Player.profile_sub_unit_id, "メンバースチル(avatar_id)");
                break;
            case ProfileUpdateType.sub_emblem:
                Read(value, ref Player.sub_emblem_id, "サブ称号");
                break;
            case ProfileUpdateType.profile_frame:
                Read(value, ref Player.profile_frame_id, "枠");
                break;
            case ProfileUpdateType.profile_display_pvp_ranking:
                Read(value, ref shown.is_pvp_ranking_display, "表示PVPランキング表示設定");
                break;
            case ProfileUpdateType.profile_display_guild_raid_best_score:
                Read(value, ref shown.is_guild_raid_best_score_display, "表示ギルドレイドベストスコア表示設定");
                break;
            case ProfileUpdateType.profile_display_max_stage:
                Read(value, ref shown.is_cleared_max_stage_display, "表示ステージ到達数表示設定");
                break;
            case ProfileUpdateType.profile_display_max_lesson_stage:
                Read(value, ref shown.is_cleared_max_lesson_stage_display, "表示レッスンステージ到達数表示設定");
                break;
            case ProfileUpdateType.profile_display_multi_pvp_ranking:
                Read(value, ref shown.is_multi_pvp_ranking_display, "表示マルチPvPランキング表示設定");
                break;
        }
    }

    /// <summary>
    /// T is inferred from the target field, so one method serves every parsed type. The target is
    /// passed by ref and assigned only on success. Where the field is a bool, "True" parses but "1"
    /// does not and is logged. The last argument only names the field in that log.
    /// </summary>
    static void Read<T>(string value, ref T target, string what) where T : IParsable<T>
    {
        if (T.TryParse(value, null, out var parsed))
            target = parsed;
        else
            Log.Error($"プロフィール{what}更新失敗: value = {value}");
    }
}
