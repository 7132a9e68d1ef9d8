/*
 * Lets the player choose the guild's two policies and returns both ids. Each GuildPolicyChoices
 * keeps its own selection, which Confirm reads. Depending on the caller the choice is sent first
 * or only handed back, as when a guild is still being founded.
 */
namespace Korvane.Town.Guild;

public sealed class TownGuildPolicyLayer : ViewLayer<GuildPolicyProperties>
{
    public CommonUniqueDialog dialog = null!;
    public GuildPolicyChoices interactPolicies = null!;
    public GuildPolicyChoices guildRaidPolicies = null!;

    PopGuildPolicyProperties? popProperties;

    protected override void InitializeOnce()
    {
        var tables = MasterDataManager.Current;
        interactPolicies.Setup(tables.GuildInteractionPolicy, Properties.InteractPolicyId, GuildUtility.GetInteractPolicyText);
        guildRaidPolicies.Setup(tables.GuildRaidPolicy, Properties.GuildRaidPolicyId, GuildUtility.GetGuildRaidPolicyText);
        dialog.OnAnswer(ButtonType.Normal1, Confirm);
        // The result is read at the close, so it is null unless Answer has run.
        dialog.OnClosed.AddListener(() => CloseView(popProperties));
        dialog.Open();
    }

    void Confirm()
    {
        var request = new GuildPolicyChangeRequest
        {
            interaction_policy_id = interactPolicies.SelectedId, guild_raid_policy_id = guildRaidPolicies.SelectedId,
        };
        // When sending, Answer waits for success, so the caller never receives policies from a
        // failed request.
        if (Properties.IsRequestChange)
            this.Send(request, _ => Answer());
        else
            Answer();
    }

    void Answer()
    {
        popProperties = new() { InteractPolicyId = interactPolicies.SelectedId, GuildRaidPolicyId = guildRaidPolicies.SelectedId };
        dialog.Close();
    }
}
