/*
 * Shows a performer either as a moving skeleton or as a large picture. Setup and both mode buttons
 * end in Show, which switches the two views and brings the buttons in line with them. Whether the
 * other outfit is worn is read from the shared settings each time and not kept here. A unit must
 * be set up before Perform or a button is used.
 */
namespace Korvane.Town.Member.Top;

/// <summary>The performer in person: alive, or as a picture, which may be of their other outfit.</summary>
public sealed class MemberTopAvatarView : Component
{
    public AvatarLargeMask avatarLarge = null!;
    public CommonUnitSkeleton unitSkeleton = null!;
    public Tween entrance = null!;
    public CommonPushButton? avatarChangeButton;
    public CommonPushButton? changeSkinButton;
    public CommonPushButton avatarAnimationButton = null!;

    SubUnitData? unit;

    public bool IsSkeletonMode { get; private set; }

    static AvatarSkinSettings Skins => ComponentLocator.Get<AvatarSkinSettings>();

    bool WearsSkin => unit is { HasSkin: true } && Skins.IsEnabledRealSkinMode(unit.Id);

    /// <summary>Whoever stands there already is left alone.</summary>
    public void Setup(SubUnitData? subUnit)
    {
        // Null also leaves the present performer standing, and does not clear the view.
        if (subUnit is null || subUnit.Id == unit?.Id)
            return;
        unit = subUnit;
        Show(isSkeletonMode: !WearsSkin);
    }

    public void Perform()
    {
        VoiceExtensions.Stop(-1);
        if (IsSkeletonMode)
            unitSkeleton.StartAppeal(isPlayVoice: true);
        else
            VoicePlayType.MemberTopAvatarTap.Play(unit!.Id);
    }

    protected override void OnCreated()
    {
        avatarChangeButton?.OnClickUp.AddListener(() =>
        {
            // The outfit is shown only as a picture, so there is no skeleton to change to while it
            // is worn, and a toast says so.
            if (WearsSkin)
                this.ShowLocalizedToast("hub.still.only");
            else
                Show(!IsSkeletonMode);
        });
        changeSkinButton?.OnClickUp.AddListener(ChangeSkin);
        avatarAnimationButton.OnClickUp.AddListener(Perform);
    }

    void Show(bool isSkeletonMode)
    {
        VoiceExtensions.Stop(-1, 0.5f);
        // A request for the skeleton falls back to the picture if the unit has none, so the lines
        // below must test the property and not the argument.
        IsSkeletonMode = isSkeletonMode && unit!.HasSkeleton;
        avatarChangeButton?.Node.SetActive(unit!.HasSkeleton);
        avatarChangeButton?.SetColor(!WearsSkin);
        // On stands for the picture. The state only follows the mode here, so its event is held
        // back.
        avatarChangeButton?.SetStateOn(!IsSkeletonMode, isIgnoreEvent: true);
        changeSkinButton?.Node.SetActive(unit!.HasSkin);
        changeSkinButton?.SetStateOn(WearsSkin, isIgnoreEvent: true);
        avatarLarge.Node.SetActive(!IsSkeletonMode);
        if (IsSkeletonMode)
            unitSkeleton.Setup(unit!);
        else
        {
            unitSkeleton.Clear();
            avatarLarge.Setup(unit!.Id, skinId: WearsSkin ? unit.SkinId : "");
        }
        entrance.PlayAnimation();
    }

    void ChangeSkin()
    {
        // Must be read before the setting is turned over, as WearsSkin looks at the live setting.
        // Taking the outfit off leads to the skeleton, putting it on to the picture.
        var woreSkin = WearsSkin;
        Skins.SetEnableRealSkinMode(unit!.Id, !woreSkin);
        Show(isSkeletonMode: woreSkin);
    }
}
