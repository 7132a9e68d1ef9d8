namespace Korvane.Common;

/// <summary>Those who have joined the troupe step into the light, one after the other.</summary>
public sealed class CommonOpenUnitAvatarViewLayer : ViewLayer<OpenUnitAvatarProperties>
{
    const string EntranceTag = "Entrance";

    public AvatarLargeMask avatarLarge = null!;
    public Text avatarName = null!;
    public Text avatarTitleName = null!;
    public AvatarRarityIcon rarityIcon = null!;
    public CommonPushButton nextButton = null!;
    public CommonPushButton closeButton = null!;

    Queue<SubUnitAvatarData> waiting = [];
    int? voiceChannel;

    protected override void InitializeOnce()
    {
        waiting = new(Properties.SubUnitAvatars ?? []);
        nextButton.OnClickUp.AddListener(ShowNext);
        closeButton.OnClickUp.AddListener(ShowNext);
    }

    protected override void OnLayerAppearOnce() => ShowNext();

    void ShowNext()
    {
        if (voiceChannel is >= 0 and var channel)
            VoiceExtensions.Stop(channel);
        if (!waiting.TryDequeue(out var avatar))
        {
            CloseView();
            return;
        }
        avatarLarge.Setup(avatar.WearableSubUnitId, faceType: AvatarLargeMask.FaceType.Happy);
        avatarName.Set(avatar.Name);
        avatarTitleName.Set(avatar.Title);
        rarityIcon.Setup(avatar.Rarity);
        nextButton.Node.SetActive(waiting.Count > 0);
        closeButton.Node.SetActive(waiting.Count == 0);
        UIAnimator.PlayAnimation(Node, EntranceTag);
        UISounds.Play(SeType.OpenAvatarOnCharacter);
        voiceChannel = VoicePlayType.OpenUnitAvatarEffect.Play(avatar.WearableSubUnitId);
    }
}
