namespace Korvane.Common;

/// <param name="isLock">It comes only with the next rank.</param>
public sealed class RankUpRewardModel(PlayerRankBonusData rankBonus, bool isLock)
{
    public PlayerRankBonusData RankBonus => rankBonus;
    public bool IsLock => isLock;

    /// <summary>The moment of opening has come, also for a row that is scrolled into view later.</summary>
    public bool IsPlayEffect { get; set; }
}

/// <summary>Something that a rank opens. It holds the state locked, or on once it has opened.</summary>
public sealed class RankUpRewardCell : InfiniteGridCell
{
    public Icon bonusIconImage = null!;
    public List<BonusIconSetting> bonusIconSettings = [];
    public Text nameText = null!;
    public Text lockRankText = null!;
    public Tween unlockEffect = null!;

    RankUpRewardModel? model;

    public void Setup(RankUpRewardModel model)
    {
        this.model = model;
        bonusIconImage.Picture = bonusIconSettings.Find(setting => setting.bonusType == model.RankBonus.RankBonusType)?.icon;
        nameText.Set(model.RankBonus.Name);
        lockRankText.Set(model.RankBonus.Rank);
        Node.SetState(States.Locked, model.IsLock);
        PlayEffect();
    }

    protected override void OnCreated() => Broker.Default.Subscribe<PlayPlayerRankUpRewardEffectMessage>(_ => PlayEffect()).AddTo(this);

    void PlayEffect()
    {
        var opens = model is { IsPlayEffect: true, IsLock: false };
        Node.SetState(States.On, opens);
        if (opens && Node.ActiveInHierarchy)
            unlockEffect.PlayAnimation();
    }

    public sealed class BonusIconSetting
    {
        public PlayerRankBonusType bonusType;
        [AssetFolder("Built-in/Icons")] public Sprite? icon;
    }
}
