/*
 * Carries the flag for unreceived charge rewards from the gacha detail responses to the products
 * entity, which updates its charge badge. The override is the same in all five classes, so a
 * change to one belongs in the others too. While no products entity exists, GetOrNull gives null
 * and the flag is simply not passed on.
 */
namespace Korvane.Network.Apis;

public partial class GachaSwitchingGachaDetailResponse
{
    public override void OnFinishResponse() =>
        EntityRepository.GetOrNull<PlatformProductsEntity>()?.UpdateChargeBadge(has_unreceived_charge_rewards);
}

public partial class GachaStepupGachaDetailResponse
{
    public override void OnFinishResponse() =>
        EntityRepository.GetOrNull<PlatformProductsEntity>()?.UpdateChargeBadge(has_unreceived_charge_rewards);
}

public partial class GachaRankupGachaDetailResponse
{
    public override void OnFinishResponse() =>
        EntityRepository.GetOrNull<PlatformProductsEntity>()?.UpdateChargeBadge(has_unreceived_charge_rewards);
}

public partial class GachaDuplicationGachaDetailResponse
{
    public override void OnFinishResponse() =>
        EntityRepository.GetOrNull<PlatformProductsEntity>()?.UpdateChargeBadge(has_unreceived_charge_rewards);
}

public partial class GachaSharedBoxGachaDetailResponse
{
    public override void OnFinishResponse() =>
        EntityRepository.GetOrNull<PlatformProductsEntity>()?.UpdateChargeBadge(has_unreceived_charge_rewards);
}
