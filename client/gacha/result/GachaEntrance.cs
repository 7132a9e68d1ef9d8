using Korvane.UI;

namespace Korvane.Town.Gacha.Result;

/// <summary>The doors open on a silhouette, who steps into the light with a line of their own. A thing is only carried in.</summary>
public sealed class GachaEntrance : Component
{
    const VoicePlayType Line = VoicePlayType.ProduceStart;

    public Timeline timeline = null!;
    public UITextureLoader figure = null!;

    /// <summary>Takes the picture's place in the light, if it has arrived by then.</summary>
    public CommonUnitSkeleton skeleton = null!;

    public GachaPrize prize = null!;
    public AvatarRarityIcon rarityIcon = null!;
    public Text noteText = null!;
    public Text lineText = null!;

    SubUnitAvatarData? avatar;
    GachaAppealEffectType look;
    int voiceChannel = -1;

    /// <summary>Not raised by <see cref="Stop"/>.</summary>
    public LayoutEvent OnEnded { get; } = new();

    /// <summary>Shuts the doors and fetches the picture of who waits behind them.</summary>
    public void Await(IGachaExecuteReward? reward)
    {
        Stop();
        timeline.Time = 0;
        timeline.Rebuild();
        if (reward is null)
            return;
        var item = reward.Item;
        (avatar, look) = (GachaPrize.AvatarOf(item.Type, item.Id), reward.EffectType);
        Node.SetState("thing", avatar is null);
        Node.SetState("alive", false);
        prize.Setup(item.Type, item.Id, item.Quantity);
        rarityIcon.Node.SetActive(avatar is not null);
        noteText.Value = GachaResultIcon.NoteOn(reward);
        if (avatar is null)
            return;
        var unitId = avatar.WearableSubUnitId;
        figure.Show(PathType.AvatarLarge, unitId, isFadeAnimation: false);
        skeleton.Setup(unitId);
        rarityIcon.Setup(avatar.Rarity);
        lineText.Value = LocalizationText.Find(VoiceExtensions.WordsKey(unitId, Line.GetVoiceCueName(unitId))) ?? "";
    }

    public void Play(IGachaExecuteReward reward)
    {
        Await(reward);
        timeline.Play();
    }

    public void Stop()
    {
        timeline.Stop();
        if (voiceChannel >= 0)
            VoiceExtensions.Stop(voiceChannel, .2f);
        voiceChannel = -1;
    }

    /// <summary>For the timeline: the light falls on them.</summary>
    public void Reveal()
    {
        UISounds.Play(
            look switch { GachaAppealEffectType.epic => "fanfare", GachaAppealEffectType.rare => "spotlight-big", _ => "spotlight" });
        if (avatar is null)
            return;
        voiceChannel = Line.Play(avatar.WearableSubUnitId);
        Node.SetState("alive", skeleton.IsLoaded);
        skeleton.ChangeFace(SkeletonConstants.SmileAnimationName);
        skeleton.StartAppeal(isPlayVoice: false);
    }

    /// <summary>For the timeline.</summary>
    public void End() => OnEnded.Invoke();
}
