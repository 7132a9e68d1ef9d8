/*
 * Names the kinds 1 to 5 to which PushNotificationSetting casts its number.
 */
namespace Korvane.Network.Apis;

public enum PushNotificationType { guild_join_request = 1, midnight, physical_reward, multi_pvp, multi_pvp_site_entry }
