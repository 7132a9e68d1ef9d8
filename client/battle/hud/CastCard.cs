/*
 * Setup binds the card to an avatar, or hides it for null. From then on two paths keep it current:
 * OnUpdate polls the singing state and whether the button may be pressed, while Follow waits for
 * messages about Hp and Sp.
 */
namespace Korvane.Town.Battle;

/// <summary>One of the player's Front, with the numbers that its figure has no room for. States: "singing", "grey".</summary>
public sealed class CastCard : Component
{
    public AvatarThumbnail face = null!;
    public Text nameText = null!;
    public Vitals vitals = null!;
    public CommonPushButton button = null!;

    public Avatar? Avatar { get; private set; }

    public void Setup(Avatar? avatar)
    {
        Avatar = avatar;
        Node.SetActive(avatar is not null);
        if (avatar is null)
            return;
        face.Setup(new AvatarThumbnailModel(avatar));
        face.thumbnail.Show(avatar.ThumbnailPath);
        nameText.SetPerformerName(avatar.Name);
        vitals.Setup(avatar);
        ShowAlive(avatar);
    }

    protected override void OnCreated()
    {
        // The avatar is read at the click, so a later Setup needs no new listener. Without an
        // avatar the card is hidden and OnUpdate makes the button unresponsive.
        button.OnClickUp.AddListener(() => Broker.Default.Publish(new ClickAvatarThumbnail(Avatar!)));
        this.WhileShowing<UpdateAvatarThumbnail>(Follow);
    }

    protected override void OnUpdate()
    {
        Node.SetState("singing", Avatar is { IsUsingSkill: true });
        button.IsInteractable = Avatar is { CanBeLookedUp: true };
    }

    void Follow(UpdateAvatarThumbnail message)
    {
        // Messages about other avatars arrive here too, so each card picks out its own.
        if (message.Avatar != Avatar)
            return;
        if (message.Type == UpdateAvatarThumbnail.UpdateType.Sp)
            vitals.ShowSp(Avatar);
        else if (message.Type == UpdateAvatarThumbnail.UpdateType.Hp)
        {
            vitals.ShowHp(Avatar);
            // A change of Hp can also decide whether the avatar still stands, so the grey follows
            // it.
            ShowAlive(Avatar);
        }
    }

    void ShowAlive(Avatar avatar) => face.Node.SetState(States.Grey, !avatar.IsAlive);
}
