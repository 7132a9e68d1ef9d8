/*
 * Shows the player's own card and gathers the edits in one ChangeDifferenceProfile, which the
 * selectors receive by reference and change in place. InitializeOnce() wires the buttons; the
 * first appearance fetches the profile, and StartOver() then makes a new copy from it. Each return
 * from another view redraws the card from the copy. Close() sends the differences and leaves only
 * on success, while a refusal goes to TakeBack(). The answer object tells the view below whether
 * anything was changed.
 */
using Korvane.Common;

namespace Korvane.Town.Profile;

/// <summary>One's own calling card. A new name is bought at once; all other changes go out in one request when the card closes.</summary>
public sealed class TownMyProfileLayer : ViewLayer
{
    public CommonPlayerProfile playerProfile = null!;
    public CommonPushButton displaySettingButton = null!;
    public ProfileEvolutionButton evolution = null!;
    public CommonPushButton vipButton = null!;
    public Node goProfileAvatarStillBadge = null!;

    readonly PopMyProfileProperties answer = new();
    ChangeDifferenceProfile changeDifferenceProfile = null!;

    static PlayerPlayer Myself => EntityRepository.Get<PlayerEntity>().Player;

    protected override void InitializeOnce()
    {
        // A first copy, so that the handlers below have one to work with before the profile has
        // been fetched.
        changeDifferenceProfile = new(Myself);
        playerProfile.playerName.InputField.CharacterLimit = ProfileWords.InputNameMaxQuantity;
        var comment = playerProfile.playerComment.InputField;
        (comment.CharacterLimit, comment.LineLimit) = (ProfileWords.InputDescriptionMaxQuantity, ProfileWords.InputLineCountLimit);
        Broker.Default.Subscribe<UpdatePlayerEntityMessage>(_ => playerProfile.UpdateInformationMyself()).AddTo(this);
        OnClick(playerProfile.closeButton!, Close);
        playerProfile.playerName.InputField.EditEnded.AddListener(OnNameEdited);
        comment.EditEnded.AddListener(OnCommentEdited);
        Opens(playerProfile.changeAvatarLargeButton, "TownSelectProfileStillDialog");
        Opens(playerProfile.changeProfileThumbnailButton, "TownSelectProfileThumbnail");
        Opens(playerProfile.changeMainProfileEmblemButton, "TownSelectProfileEmblem", isMainTab: true);
        Opens(playerProfile.changeSubProfileEmblemButton, "TownSelectProfileEmblem");
        Opens(displaySettingButton, "TownProfileDisplaySettingDialog");
        OnClick(vipButton, () => ViewDirector.Push("CommonVipServiceDialog"));
    }

    protected override void OnLayerAppearOnce()
    {
        // Concealed until StartOver(), which would throw away whatever was edited before the
        // answer came.
        playerProfile.Node.IsConcealed = true;
        this.SendFirst(new PlayerProfileGetRequest(), _ => StartOver(), answer: answer);
    }

    protected override void OnLayerAppear()
    {
        Broker.Default.Publish(new ActiveWalletBar(false));
        playerProfile.UpdateInformationMyself();
        goProfileAvatarStillBadge.SetActive(ComponentLocator.Get<PlayerProfileBadgeHandler>().IsBadgeOnProfileUnitStill());
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // The selectors have changed the copy and not the player, so these parts must be drawn
        // from the copy.
        playerProfile.SetupEmblem(changeDifferenceProfile);
        playerProfile.SetupThumbnail(changeDifferenceProfile);
        playerProfile.SetupAvatarLarge(changeDifferenceProfile);
        if (properties is not PopChangeNameProperties renaming)
            return;
        // Done however the sheet was closed: after a purchase the new name appears, after a cancel
        // the typed one goes.
        playerProfile.playerName.UpdateInputFieldText(Myself.name);
        // Keeps an earlier true, so a purchase still counts when a second renaming is cancelled.
        answer.IsChanged |= renaming.ClickButtonType == ViewButtonType.Primary;
    }

    // A press anywhere ends the editing of the name, which opens its sheet: that click must not do a second thing.
    static void OnClick(CommonPushButton button, Action action) => button.OnClickUp.AddListener(() =>
    {
        if (ViewDirector.IsIdle)
            action();
    });

    /// <summary>
    /// The field is read at the click, not at the wiring, so the view gets the copy that
    /// StartOver() made last. Views that ask for BaseChangeProfileProperties, such as the display
    /// settings, can take this derived type too.
    /// </summary>
    void Opens(CommonPushButton button, string viewName, bool isMainTab = false) => OnClick(button, () => ViewDirector.Push(
        viewName, new SelectProfileEmblemProperties { ChangeDifferenceProfile = changeDifferenceProfile, IsSelectMainTab = isMainTab }));

    void StartOver()
    {
        changeDifferenceProfile = new(Myself);
        playerProfile.Node.IsConcealed = false;
        playerProfile.SetupMyself();
    }

    void OnNameEdited()
    {
        if (ProfileWords.NewName(playerProfile.playerName.InputText, Myself.name) is not { } name)
            playerProfile.playerName.UpdateInputFieldText(Myself.name);
        // What comes over the card by itself has interrupted the player, who may not have written the whole name.
        else if (ViewDirector.IsIdle && Presenter.OnScreen is null)
            ViewDirector.Push("TownMyProfileChangeName", new ChangeNameProperties { ChangeName = name });
    }

    void OnCommentEdited()
    {
        // Both sides are compared with no-breaking spaces, since Comment() returns the text in
        // that form; without this, a mere change of spaces would count as an edit.
        var (typed, label) = (playerProfile.playerComment.InputText, playerProfile.playerComment.InputField.Label);
        if (typed.ToNoBreakingSpace() != changeDifferenceProfile.Description.ToNoBreakingSpace())
            SetComment(ProfileWords.Comment(typed, words => label.Measure(words, label.Node.Rect.Size.X).LineCount));
    }

    void SetComment(string? comment)
    {
        // Comment() gives null for blank text. The old description then stays, and the redraw puts
        // it back into the field.
        changeDifferenceProfile.Description = comment ?? changeDifferenceProfile.Description;
        playerProfile.SetupComment(changeDifferenceProfile);
    }

    void Close()
    {
        // The pattern needs at least one entry, so an untouched card closes without a request.
        if (changeDifferenceProfile.Differences() is not [_, ..] differences)
        {
            CloseView(answer);
            return;
        }
        this.Send(new PlayerProfileUpdateRequest { update_params = differences }, _ =>
        {
            answer.IsChanged = true;
            CloseView(answer);
        }, onGivenUp: TakeBack);
    }

    // The words are what a server usually refuses. If it wasn't they, everything goes back, or the card could never be left.
    void TakeBack()
    {
        // If both comment and icon were changed and refused, the first refusal resets the comment
        // and keeps the icon for the next try. If that is refused too, the comments are equal,
        // StartOver() drops the icon, and the next Close() finds nothing to send.
        if (changeDifferenceProfile.Description != Myself.description)
            SetComment(Myself.description);
        else
            StartOver();
    }
}
