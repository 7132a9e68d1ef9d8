/*
 * Turns a guild's conditions for joining and its policy ids into four texts through GuildUtility.
 * The power and the consent are separate arguments because they need not come from GuildGuildInfo:
 * GuildCell reads them from the suggestion around it.
 */
namespace Korvane.Town.Guild;

/// <summary>What a guild asks of a newcomer, and its House Rules.</summary>
public sealed class GuildTerms : Component
{
    public Text requiredTotalPowerText = null!;
    public Text requiredConsentText = null!;
    public Text interactPolicyText = null!;
    public Text guildRaidPolicyText = null!;

    public void Setup(GuildGuildInfo guild, bool isRequestRequired, int minTotalPower)
    {
        requiredTotalPowerText.Value = GuildUtility.GetPresenceText(minTotalPower);
        requiredConsentText.SetLocalizationKey(GuildUtility.GetRequiredLeaderConsentLocalizationKey(isRequestRequired));
        interactPolicyText.Set(GuildUtility.GetInteractPolicyText(guild.interaction_policy_id));
        guildRaidPolicyText.Set(GuildUtility.GetGuildRaidPolicyText(guild.guild_raid_policy_id));
    }
}
