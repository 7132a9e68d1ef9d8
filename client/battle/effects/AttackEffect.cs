namespace Korvane.Town.Battle;

/// <summary>Sends the prop of a weapon from one figure to another. Any number can be in the air.</summary>
public sealed class AttackEffect : ActionEffectPool
{
    public float duration = .2f;
    public List<WeaponEffectInfo> weaponEffectInfoList = [];

    /// <summary>When one of these moves, what is in the air would miss its mark, and vanishes.</summary>
    public List<ScrollArea> scrolls = [];

    public float Duration => duration;

    /// <param name="start">A canvas point, like <paramref name="end"/>.</param>
    public void Play(WeaponType weaponType, UnitElementType light, bool isCritical, bool isSkill, Vector2 start, Vector2 end,
        bool isInCrowd = false)
    {
        if (weaponEffectInfoList.FirstWith(static info => info.weaponType, weaponType) is { } weapon)
        {
            var effect = Spawn<AttackEffectAnimation>();
            effect.Node.SetState("crowded", isInCrowd);
            effect.Play(weapon, light, isCritical, isSkill, start, end, duration);
        }
        else
            Log.Error($"対応する攻撃エフェクトが見つかりません : {weaponType}");
    }

    public void OnMoveScroll() => DespawnAll();

    protected override void OnCreated()
    {
        base.OnCreated();
        scrolls.ForEach(scroll => scroll.ValueChanged.AddListener(OnMoveScroll));
    }

    public sealed class WeaponEffectInfo
    {
        public WeaponType weaponType;
        [AssetFolder("Built-in/Icons")] public Sprite? prop;

        /// <summary>Degrees by which the picture must turn to point along its way.</summary>
        public float aim;

        /// <summary>Degrees that it tumbles on its way.</summary>
        public float spin;

        /// <summary>How high it is lobbed.</summary>
        public float arc;

        /// <summary>It ends in a sweep, not in a bump.</summary>
        public bool swings;
    }
}
