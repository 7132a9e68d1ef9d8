/*
 * Founds a guild: it collects a name, crest, policies and joining terms, shows the price and sends
 * the request. The crest and the policies are picked in other dialogs, which return their choice
 * through OnLayerResumeFrom into the select fields, and Refresh draws from those. The name, the
 * minimum power and the consent toggle stay in their own controls until Create reads them. Success
 * closes the dialog, while an error that the player already belongs to a guild leads through a
 * message to a close with a different result.
 */
using Korvane.Common;
using Korvane.Common.Shop;
using static Korvane.Town.Guild.GuildUtility;

namespace Korvane.Town.Guild;

public sealed class TownGuildCreateDialogLayer : ViewLayer
{
    const string GuildCreateErrorDialogView = "GuildCreateErrorDialogView";

    public CommonUniqueDialog dialog = null!;
    public CommonTextField inputNameField = null!;
    public GuildThumbnail guildThumbnail = null!;
    public Text interactPolicyText = null!;
    public Text guildRaidPolicyText = null!;
    public CommonTextField inputMinTotalPowerField = null!;
    public CommonPushButton requiredConsentToggleButton = null!;
    public Price price = null!;

    /// <summary>
    /// The policies begin at 0, which the policy dialog offers as its choice of none; the crest ids
    /// get their first values in InitializeOnce.
    /// </summary>
    int selectIconId, selectIconBackgroundId, selectInteractPolicyId, selectGuildRaidPolicyId;
    bool isAlreadyJoined;

    static int Cost => CommonSettingType.create_guild_price.ToValue();

    bool HasName => !string.IsNullOrWhiteSpace(inputNameField.InputText);

    public void ChooseIcon() => ViewDirector.Push(
        "TownGuildIconSelectDialog",
        new GuildIconSelectDialogProperties { SelectIconId = selectIconId, SelectIconBackgroundId = selectIconBackgroundId });

    public void ChoosePolicies() => ViewDirector.Push(
        "TownGuildPolicy",
        new GuildPolicyProperties { InteractPolicyId = selectInteractPolicyId, GuildRaidPolicyId = selectGuildRaidPolicyId });

    protected override void InitializeOnce()
    {
        var tables = MasterDataManager.Current;
        // The crest begins with the lowest id given from the start: of 3 and 5 it takes 3. Each
        // table needs at least one such row, since Min throws on an empty sequence of numbers.
        selectIconId = tables.GuildIcon.Where(row => row.IsGivingFromFirst).Min(row => row.Id);
        selectIconBackgroundId = tables.GuildIconBackground.Where(row => row.IsGivingFromFirst).Min(row => row.Id);
        inputNameField.InputField.ValueChanged.AddListener(Refresh);
        // The returned number is dropped here. Create reads the field again for the request, so it
        // doesn't depend on the edit having ended.
        inputMinTotalPowerField.InputField.EditEnded.AddListener(() => ReadPresence(inputMinTotalPowerField));
        ReadPresence(inputMinTotalPowerField);
        dialog.OnAnswer(ButtonType.Normal1, Create);
        // The flag is read when the dialog closes, not when the listener is added, so OnError can
        // still change the result.
        dialog.OnClosed.AddListener(() => this.CloseWithWallet(isAlreadyJoined ? new PopGuildAlreadyJoinedProperties() : null));
        dialog.Open();
        Refresh();
    }

    /// <summary>
    /// The wallet bar is switched on at each appearance and off at each disappearance, so the two
    /// must stay paired.
    /// </summary>
    protected override void OnLayerAppear()
    {
        price.SetupCost(Cost, ItemType.hime);
        Broker.Default.Publish(new ActiveWalletBar(IsActive: true, [new(ItemType.hime)], IsSpecialCommercialCode: true));
    }

    protected override void OnLayerDisappear() => Broker.Default.Publish(new ActiveWalletBar(IsActive: false));

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Once the error message is dismissed this dialog has no further use and closes, which
        // hands the already-joined result to the layer below.
        if (properties is PopCommonDialogProperties { ViewName: GuildCreateErrorDialogView })
            dialog.Close();
        else if (properties is PopGuildIconSelectDialogProperties icon)
            (selectIconId, selectIconBackgroundId) = (icon.SelectIconId, icon.SelectIconBackgroundId);
        else if (properties is PopGuildPolicyProperties policy)
            (selectInteractPolicyId, selectGuildRaidPolicyId) = (policy.InteractPolicyId, policy.GuildRaidPolicyId);
        Refresh();
    }

    void Refresh()
    {
        guildThumbnail.SetupIcon(selectIconId, selectIconBackgroundId);
        interactPolicyText.Set(GetInteractPolicyText(selectInteractPolicyId));
        guildRaidPolicyText.Set(GetGuildRaidPolicyText(selectGuildRaidPolicyId));
        // This only colours the button. A tap still reaches Create, which checks the name again
        // and explains the refusal.
        dialog.GetCommonDialogButton(ButtonType.Normal1)?.SetButtonInteractableColor(HasName);
    }

    void Create()
    {
        if (!HasName)
        {
            this.ShowLocalizedToast("guild.found.unnamed");
            return;
        }
        // The name is checked before the price, so an unnamed guild gets the toast about the name
        // even when the player can't pay.
        if (!this.CanAfford(ItemType.hime, Cost))
            return;
        var request = new GuildCreateRequest
        {
            name = inputNameField.InputText,
            icon_id = selectIconId,
            icon_background_id = selectIconBackgroundId,
            interaction_policy_id = selectInteractPolicyId,
            guild_raid_policy_id = selectGuildRaidPolicyId,
            is_request_required = requiredConsentToggleButton.IsOn,
            min_deck_total_battle_point = ReadPresence(inputMinTotalPowerField),
        };
        this.Send(request, _ =>
        {
            // The message goes out before the close, so its listeners hear of the new guild while
            // this layer is still open.
            TownBroker.Current.Publish(new GuildCreateResponseMessage());
            dialog.Close();
        }, OnError);
    }

    void OnError(ErrorData error)
    {
        // Other errors leave the dialog open with all the input kept.
        if (error.NameType != ErrorNameType.KorvaneGuildGuildAlreadyJoinedError)
            return;
        // Set before the message is shown, because dismissing it closes the dialog and the close
        // listener reads this flag.
        isAlreadyJoined = true;
        Tell(
            LocalizationText.Get("GuildCreate-Error-Title"),
            LocalizationText.Get("GuildCreate-GuildAlreadyJoinedError-Message"),
            GuildCreateErrorDialogView);
    }
}
