/*
 * Carries a signed agreement or a registered birthdate into PlayerEntity, and does nothing when
 * there is no such entity.
 */
namespace Korvane.Network.Apis;

public partial class AgreementSignResponse
{
    public override void OnFinishResponse() => EntityRepository.GetOrNull<PlayerEntity>()?.UpdateAgreement(this);
}

public partial class BirthdateRegisterResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<PlayerEntity>()?.Player.UpdateIsRegisteredBirthdate(true);
}
