/*
 * Decides whose card is shown and what may be done with it. SetupMyself and the Setup that takes a
 * response are the two ways in: both call SetOwner, set the guild button and then pass a profile
 * to the Setup that fills the card. SetOwner stores the owner in isMine, which Fold reads later to
 * know whether the means of editing may return. The buttons for closing and changing get no
 * handler here; properties hand them to the code that uses the card.
 */
namespace Pellox.Common;

/// <summary>Published on the <see cref="TownBroker"/> for the screen that holds the card.</summary>
public readonly record struct ClickGuildDetailMessage;

/// <summary>A player's calling card: one's own, to be edited, or another's, to be read. It can fold away to the bare portrait.</summary>
public sealed partial class CommonPlayerProfile : Component
{
    public CommonPushButton? closeButton;
    public CommonPushButton hideButton = null!;
    public CommonPushButton screenButton = null!;
    public CommonPushButton changeAvatarLargeButton = null!;
    public CommonPushButton changeProfileThumbnailButton = null!;
    public CommonPushButton changeMainProfileEmblemButton = null!;
    public CommonPushButton changeSubProfileEmblemButton = null!;
    public CommonPushButton guildDetailButton = null!;
    public CommonTextField playerName = null!;
    public CommonTextField playerComment = null!;

    /// <summary>What only the card's owner sees of it.</summary>
    public Node goTopInformation = null!;

    /// <summary>What may be done about the card's owner. It stands outside the card.</summary>
    public Node? goActions;

    /// <summary>The means of editing.</summary>
    public List<Node> goHideParts = [];

    /// <summary>Each ends in the folded look.</summary>
    public List<Tween> hideAnimations = [];

    /// <summary>
    /// Kept for Fold, which runs on clicks long after the setup.
    /// </summary>
    bool isMine = true;

    public CommonPushButton? CloseButton => closeButton;
    public CommonTextField NameTextField => playerName;
    public CommonTextField CommentTextField => playerComment;
    public CommonPushButton ChangeAvatarLargeButton => changeAvatarLargeButton;
    public CommonPushButton ChangeProfileThumbnailButton => changeProfileThumbnailButton;
    public CommonPushButton ChangeMainProfileEmblemButton => changeMainProfileEmblemButton;
    public CommonPushButton ChangeSubProfileEmblemButton => changeSubProfileEmblemButton;

    /// <summary>
    /// Looked up at each use, so the card keeps no player that could become outdated.
    /// </summary>
    static PlayerPlayer Myself => EntityRepository.Get<PlayerEntity>().Player;

    public void Setup(PlayerDetailResponse response, bool isGuildDetailButtonActive)
    {
        var target = response.target_player;
        // Another player's unit count comes with the profile, whereas one's own is counted from
        // the fragments ever opened.
        SetOwner(isMine: false, target.profile.sub_unit_count);
        SetGuildDetailActive(isGuildDetailButtonActive);
        Setup(target.profile, target.guild, isUseDisplaySetting: true);
    }

    public void SetupMyself()
    {
        SetOwner(isMine: true, EntityRepository.Get<PlayerSubUnitFragmentEntity>().EverOpenedPlayerSubUnitFragments.Count());
        SetGuildDetailActive(false);
        Setup(Myself, EntityRepository.GetOrNull<GuildEntity>()?.Guild, isUseDisplaySetting: false);
        // Adds experience and VIP rank, which the shared Setup does not fill.
        UpdateInformationMyself();
    }

    public void SetGuildDetailActive(bool isActive) => guildDetailButton.Node.SetActive(isActive);

    public void SetActiveParts(bool isActive) => goHideParts.ForEach(part => part.SetActive(isActive));

    /// <summary>
    /// Forward folds the card and backward unfolds it, so isReverse is the opposite of folded.
    /// </summary>
    public void PlayHideAnimation(bool isReverse)
    {
        foreach (var animation in hideAnimations)
        {
            if (isReverse)
                animation.PlayBackward();
            else
                animation.PlayForward();
        }
    }

    protected override void OnCreated()
    {
        hideButton.OnClickUp.Subscribe(_ => Fold(true)).AddTo(this);
        screenButton.OnClickUp.Subscribe(_ => Fold(false)).AddTo(this);
        guildDetailButton.OnClickUp.Subscribe(_ => TownBroker.Current.Publish(new ClickGuildDetailMessage())).AddTo(this);
    }

    /// <summary>
    /// The count is shown against the sub units that have a valid first avatar: 12 of 80 such units
    /// formats 12 and 80.
    /// </summary>
    void SetOwner(bool isMine, int unitCount)
    {
        playerName.InputField.Enabled = playerComment.InputField.Enabled = this.isMine = isMine;
        goTopInformation.SetActive(isMine);
        SetActiveParts(isMine);
        totalMemberText.Format(unitCount, MasterDataManager.Current.SubUnit.Count(unit => unit.FirstAvatar is { IsValid: true }));
    }

    /// <summary>
    /// The screen button is active just while the card is folded, and its click unfolds it.
    /// </summary>
    void Fold(bool isFolded)
    {
        screenButton.Node.SetActive(isFolded);
        hideButton.Node.SetActive(!isFolded);
        closeButton?.Node.SetActive(!isFolded);
        goActions?.SetActive(!isFolded);
        // Unfolding another player's card passes false here, so the means of editing stay away.
        SetActiveParts(isMine && !isFolded);
        PlayHideAnimation(isReverse: !isFolded);
    }
}
